import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { whenReady } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { push } from '@/device/push';
import { storage } from '@/device/storage';
import { reminderIsDue } from '@/domain/reminderIsDue';
import { showSheet } from '@/widgets/sheet';

export async function remindOfNotifications() {
  if (!isSignedIn() || (await push.isPermitted())) return;
  if (!reminderIsDue(await storage.get('notificationAlertActionSheetDate'), new Date())) return;
  // At the start the sheet is only drawn with the first screen.
  await new Promise<void>(whenReady);
  if (!isSignedIn()) return;
  showSheet('notification_alert_actionsheet', { orderDatail: [] });
  MixPanelTrack.notificationAlert(...sellerFacts(), 'View Alert', 'App');
}
