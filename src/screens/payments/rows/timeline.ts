import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import type { Offer, PayoutTimeline } from '@/core/records';

/** Nothing when the server doesn't know the payment, or doesn't answer. */
export async function fetchTimeline(transaction: string): Promise<PayoutTimeline | undefined> {
  const reply = await ApiCall.paymentTimelineV2(transaction);
  return (reply?.data?.success && reply.data.result) || undefined;
}

export const trackPayment = (offer: Offer, state: 'hold' | 'approved' | 'bank transfer') =>
  MixPanelTrack.trackPayment(
    offer.seller_id,
    offer.order_id,
    offer.user_id,
    `${offer.offer_number}-${offer.offer_count}`,
    state,
  );
