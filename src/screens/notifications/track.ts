import { MixPanelTrack } from '@/core/analytics';
import type { NotificationLog } from '@/core/records';
import { knownSeller } from '@/core/refresh';

export async function trackNotifications(action: 'page visit' | 'click', row?: NotificationLog) {
  const seller = await knownSeller();
  MixPanelTrack.notifications(
    seller?.seller_id,
    row?.type ?? '',
    row?.user_id ?? '',
    row?.order_id ?? '',
    action,
    seller?.subscription_role ?? '',
    seller?.subscribed ?? '',
  );
}
