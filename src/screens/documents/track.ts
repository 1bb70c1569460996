import { AnalyticsClient, MixPanelTrack } from '@/core/analytics';
import type { OrderDetails } from '@/core/records';
import { getSeller } from '@/core/store';

export function trackOrderFacts(order: OrderDetails, facts: Record<string, unknown>) {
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
  trackOrderFacts(order, { orderStatus: String(order.order_status), action, ...more });

/** The seller looks at what the client could be asked to release. */
export function trackRelease({ order_id }: OrderDetails, documentId: string) {
  const seller = getSeller();
  MixPanelTrack.requestToReleasePayment(seller?.seller_id, seller?.email, order_id, documentId, 'view');
}
