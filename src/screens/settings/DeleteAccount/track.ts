import { MixPanelTrack, sellerName } from '@/core/analytics';
import { getSeller } from '@/core/store';

export function trackDeletion(action: 'Start' | 'Finish', reason = '') {
  const seller = getSeller();
  MixPanelTrack.deleteAccount(
    seller?.seller_id,
    seller?.email,
    sellerName(),
    seller?.country_name,
    reason,
    action,
  );
}
