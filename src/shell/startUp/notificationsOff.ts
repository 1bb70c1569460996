import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { whenReady } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { push } from '@/device/push';
import { storage } from '@/device/storage';
import { showSheet } from '@/widgets/sheet';

const DAY = 24 * 60 * 60 * 1000;

/** The seller is reminded again a week after closing the reminder. */
export function reminderIsDue(closedOn: string | null, now: Date) {
  const closed = Date.parse(closedOn ?? '');
  return Number.isNaN(closed) || Math.trunc((now.getTime() - closed) / DAY) >= 7;
}

export async function remindOfNotifications() {
  if (!isSignedIn() || (await push.isPermitted())) return;
  if (!reminderIsDue(await storage.get('notificationAlertActionSheetDate'), new Date())) return;
  // At the start the sheet is only drawn with the first screen.
  await new Promise<void>(whenReady);
  if (!isSignedIn()) return;
  showSheet('notification_alert_actionsheet', { orderDatail: [] });
  MixPanelTrack.notificationAlert(...sellerFacts(), 'View Alert', 'App');
}
