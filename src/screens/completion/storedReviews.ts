import { ApiCall, resultOf, type Id } from '@/core/api';
import type { Experience, OrderReviews } from '@/core/records';

/** What both sides have said about an order; nothing when that can't be told. */
export const storedReviews = async (orderId: Id): Promise<OrderReviews | undefined> =>
  resultOf(await ApiCall.getReviewByOrder(orderId), {});

export const reportIn = ({ sellerReviews }: OrderReviews): Experience | null => sellerReviews?.[0] ?? null;

/** The seller's report; null when there is none, nothing when that can't be told. */
export async function storedReport(orderId: Id) {
  const reviews = await storedReviews(orderId);
  return reviews && reportIn(reviews);
}
