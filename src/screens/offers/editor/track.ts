import { MixPanelTrack, sellerName } from '@/core/analytics';
import type { Id } from '@/core/api';
import { getSeller } from '@/core/store';

import { offerId } from '../counts';

export const trackOffers = (orderId: Id, count: number, action: string) =>
  MixPanelTrack.offerFromOfferView(
    getSeller()?.seller_id,
    sellerName(),
    orderId,
    offerId(orderId, count),
    action,
  );

export function trackCurrencyChange(orderId: Id, count: number, from: string, to: string) {
  const seller = getSeller();
  MixPanelTrack.currencyChangeTrack(
    seller?.seller_id,
    sellerName(),
    orderId,
    offerId(orderId, count),
    from,
    to,
    seller?.seller_role === 1 ? 'Rejected Arist' : '',
    seller?.subscription_role || '',
    seller?.subscribed || '',
  );
}
