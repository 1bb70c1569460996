import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { getSeller } from '@/core/store';

const nameOfSeller = () => `${getSeller()?.first_name} ${getSeller()?.last_name}`;

export const offerId = (orderId: Id, count: number) => `${orderId}-${count}`;

export const trackOffers = (orderId: Id, count: number, action: string) =>
  MixPanelTrack.offerFromOfferView(
    getSeller()?.seller_id,
    nameOfSeller(),
    orderId,
    offerId(orderId, count),
    action,
  );

export function trackCurrencyChange(orderId: Id, count: number, from: string, to: string) {
  const seller = getSeller();
  MixPanelTrack.currencyChangeTrack(
    seller?.seller_id,
    nameOfSeller(),
    orderId,
    offerId(orderId, count),
    from,
    to,
    seller?.seller_role === 1 ? 'Rejected Arist' : '',
    seller?.subscription_role || '',
    seller?.subscribed || '',
  );
}
