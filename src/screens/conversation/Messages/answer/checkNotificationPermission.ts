import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import type { OrderDetails } from '@/core/records';
import { push } from '@/device/push';
import { storage } from '@/device/storage';
import { reminderIsDue } from '@/domain/reminderIsDue';
import { showSheet } from '@/widgets/sheet';

/** Whoever has just written will want to know of the answer. Asks again a week after a no. */
export async function checkNotificationPermission(order: OrderDetails | undefined) {
  if (!order || (await push.isPermitted())) return;
  if (!reminderIsDue(await storage.get('notificationAlertMessageActionSheetDate'), new Date())) return;
  showSheet('notification_alert_actionsheet', { orderDatail: [order] });
  MixPanelTrack.notificationAlert(...sellerFacts(), 'View Alert', 'Send Message');
}
