import { AnalyticsClient, MixPanelTrack, sellerName } from '@/core/analytics';
import type { OrderDetails } from '@/core/records';
import { getSeller, getState } from '@/core/store';

import { offerId } from './counts';

export const statusLabel = (status: number | undefined) =>
  getState().orderStatusList.find(({ order_status_id }) => order_status_id === status)?.order_status ?? '';

function track(order: OrderDetails, facts: Record<string, unknown>) {
  const { seller_id, seller_first_name, seller_last_name, order_id } = order;
  AnalyticsClient.track('Order', {
    artist: String(seller_id),
    artistName: `${seller_first_name} ${seller_last_name}`,
    email: String(getSeller()?.email),
    inquiryID: String(order_id),
    ...facts,
    mobile_app: true,
  });
}

/** What the seller did with an order, or with the document that `more` names. */
export const trackOrder = (order: OrderDetails, action: string, more?: Record<string, string>) =>
  track(order, { orderStatus: String(order.order_status), action, ...more });

export const trackStatus = (order: OrderDetails, status: number) =>
  track(order, {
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
