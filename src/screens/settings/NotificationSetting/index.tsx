import { ScrollView, StyleSheet } from 'react-native';

import { colors } from '@/core/theme';

import { EmailNotificationSetting } from './EmailNotificationSetting';
import { PushNotificationSetting } from './PushNotificationSetting';
import { WhitelistHelp } from './WhitelistHelp';

export const NotificationSetting = () => (
  <ScrollView
    bounces={false}
    showsVerticalScrollIndicator={false}
    style={styles.page}
    contentContainerStyle={styles.content}
  >
    <PushNotificationSetting />
    <EmailNotificationSetting />
    <WhitelistHelp />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: '5%', paddingBottom: 30 },
});
