import { serverDate } from '@/core/dates';
import { capitalised } from '@/core/helpers';
import type { OrderDetails, OrderReviews } from '@/core/records';

const DAY = 24 * 3600 * 1000;

/** What the client says of this order or else, the latest first, of others. */
export function clientReviewIn({ buyerReviews }: OrderReviews, orderId: number) {
  const reviews = buyerReviews || [];
  return reviews.find(({ order_id }) => order_id === orderId) ?? reviews.at(-1);
}

/** Clients are given a week before the seller may remind them. */
export function mayAskForReview({ status_updated_on }: OrderDetails, asOf: Date) {
  const since = serverDate(status_updated_on);
  return since !== null && asOf.getTime() - since.valueOf() >= 7 * DAY;
}

/** "Anna S's Review" */
export function reviewTitle(first: string, last: string) {
  const [initial] = last.trim();
  return capitalised(`${first ? `${first} ` : "Client's "}${initial ? `${initial}'s ` : ''}Review`);
}
