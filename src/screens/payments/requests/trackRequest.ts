import { MixPanelTrack, sellerName } from '@/core/analytics';
import type { OrderDetails } from '@/core/records';
import { getSeller } from '@/core/store';

import { isOffer, referenceOf, type Billed } from './rules';

export function trackRequest({ order_id, order_status }: OrderDetails, billed: Billed) {
  const seller = getSeller();
  const track = isOffer(billed) ? MixPanelTrack.offerFromOfferList : MixPanelTrack.ordersTrack;
  track(
    seller?.seller_id,
    sellerName(),
    seller?.email,
    order_id,
    order_status,
    referenceOf(billed),
    'Request Payment',
    '',
  );
}
