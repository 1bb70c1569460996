import { MixPanelTrack, sellerName } from '@/core/analytics';
import type { OrderDetails } from '@/core/records';
import { getSeller } from '@/core/store';
import { statusLabel } from '@/domain/statusLabel';
import { trackOrderFacts } from '@/screens/documents';

import { offerId } from './counts';

export const trackStatus = (order: OrderDetails, status: number) =>
  trackOrderFacts(order, {
    PreviousOrderStatus: String(order.order_status),
    NewOrderStatus: String(status),
    action: 'Change Order Status',
  });

/** What the seller did with the offer that has, or will have, this number. */
export function trackOffer(order: OrderDetails, count: number, action: string, source = '') {
  const seller = getSeller();
  MixPanelTrack.offerFromOfferList(
    seller?.seller_id,
    sellerName(),
    seller?.email,
    order.order_id,
    statusLabel(order.order_status),
    offerId(order.order_id, count),
    action,
    source,
  );
}
