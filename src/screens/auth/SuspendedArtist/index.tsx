import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useSend } from '@/core/hooks';
import { colors, headerStyles, layoutStyles } from '@/core/theme';
import { BusyButton, Pressable, WordmarkLogo } from '@/widgets';

import { PageTitle } from '../PageTitle';

import { bootIntercom, contactSupport, logout } from './pausedAccount';

/** What a seller sees while the marketplace has paused their account. */
export function SuspendedArtist() {
  const [leave, leaving] = useSend('sign-out');
  const [ask, asking] = useSend('messenger of the paused account');

  useEffect(() => void bootIntercom(), []);

  return (
    <SafeAreaView style={styles.page}>
      <View style={headerStyles.headerWrapper}>
        <WordmarkLogo width={170} height={40} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Logout"
          aria-busy={leaving}
          disabled={leaving}
          onPress={() => void leave(logout)}
          style={styles.logout}
        >
          {leaving ? (
            <ActivityIndicator size="small" color={colors.primary} />
          ) : (
            <Text style={layoutStyles.primaryBoldText}>Logout</Text>
          )}
        </Pressable>
      </View>
      <ScrollView contentContainerStyle={layoutStyles.containerStyle}>
        <PageTitle
          title="Account Paused"
          info={
            'Your account has been auto paused by system. Please contact support by clicking the below "Contact Support" to chat with our team for next steps. If there is a message in the chat, please reply to it. '
          }
        />
      </ScrollView>
      <View style={styles.foot}>
        <BusyButton label="Contact Support" busy={asking} onPress={() => void ask(contactSupport)} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  logout: { minWidth: 60, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  foot: { paddingHorizontal: '5%', paddingBottom: 10 },
});
