import { StyleSheet } from 'react-native';

import { ScrollPage } from '@/widgets';

import { EmailNotificationSetting } from './EmailNotificationSetting';
import { PushNotificationSetting } from './PushNotificationSetting';
import { WhitelistHelp } from './WhitelistHelp';

export const NotificationSetting = () => (
  <ScrollPage showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
    <PushNotificationSetting />
    <EmailNotificationSetting />
    <WhitelistHelp />
  </ScrollPage>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%', paddingBottom: 30 },
});
