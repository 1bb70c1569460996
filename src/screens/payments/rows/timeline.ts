import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, resultOf } from '@/core/api';
import type { Offer } from '@/core/records';

/** Nothing when the server doesn't know the payment, or doesn't answer. */
export const fetchTimeline = async (transaction: string) =>
  resultOf(await ApiCall.paymentTimelineV2(transaction));

export const trackPayment = (offer: Offer, state: 'hold' | 'approved' | 'bank transfer') =>
  MixPanelTrack.trackPayment(
    offer.seller_id,
    offer.order_id,
    offer.user_id,
    `${offer.offer_number}-${offer.offer_count}`,
    state,
  );
