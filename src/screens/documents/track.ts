import { AnalyticsClient } from '@/core/analytics';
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
