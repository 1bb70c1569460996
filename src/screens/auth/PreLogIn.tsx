import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { open } from '@/core/navigation';
import { colors } from '@/core/theme';
import { BusyButton } from '@/widgets';

import { BackButton } from './BackButton';
import { PageTitle } from './PageTitle';

export function PreLogIn() {
  const { width, height } = useWindowDimensions();
  const picture = { width: width * 0.85, height: height * 0.4, marginTop: height * 0.1 };

  return (
    <SafeAreaView style={styles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <View style={styles.corner}>
          <BackButton />
        </View>
        <Image
          source={require('@/assets/images/qly-prelogin-img.png')}
          resizeMode="contain"
          style={[styles.picture, picture]}
        />
        <View style={styles.text}>
          <PageTitle
            title="Start Your New Journey- Create Your Personalised Profile"
            info="Create a profile, receive enquiries and book jobs."
          />
          <BusyButton label="Sign Up" onPress={() => open('SignUp')} style={styles.first} />
          <BusyButton label="Log In" variant="btnSecondary" onPress={() => open('LogIn')} />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  corner: { position: 'absolute', top: 0, left: 0, zIndex: 1 },
  picture: { alignSelf: 'center' },
  text: { paddingHorizontal: '5%', paddingBottom: 20 },
  first: { marginTop: 30 },
});
