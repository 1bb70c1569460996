import { StyleSheet, Text, View } from 'react-native';

import { useStore } from '@/core/store';
import { layoutStyles, modalStyles } from '@/core/theme';
import { NewPlatformAgreement } from '@/screens/auth';

export function Greeting() {
  const sellers = useStore((state) => state.sellerDetails);
  const [seller] = sellers;
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.greeting}>
        Hi {seller?.first_name?.trim()},
      </Text>
      {Number(seller?.new_platform_agreement) === 1 && <NewPlatformAgreement sellerDetails={sellers} />}
      <Text style={layoutStyles.regularTxtSmall}>Welcome to your artist panel!</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  greeting: { ...modalStyles.modalPrimaryTitleTxt, textAlign: 'left', marginVertical: 0 },
});
