import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { daysSince, serverDate } from '@/core/helpers';
import type { OrderDetails } from '@/core/records';
import { push } from '@/device/push';
import { storage } from '@/device/storage';
import { showSheet } from '@/widgets/sheet';

/** Whoever has just written will want to know of the answer. Asks again a week after a no. */
export async function checkNotificationPermission(order: OrderDetails | undefined) {
  if (!order || (await push.isPermitted())) return;
  const closed = serverDate(await storage.get('notificationAlertMessageActionSheetDate'));
  if (closed && daysSince(closed, new Date()) < 7) return;
  showSheet('notification_alert_actionsheet', { orderDatail: [order] });
  MixPanelTrack.notificationAlert(...sellerFacts(), 'View Alert', 'Send Message');
}
