/*
 * Explains a payment that is still held. With both an offer and a transaction id it loads the
 * payment's timeline and hands it to `PaymentTracking`; without them, or when nothing is found, it
 * falls back to a fixed text in `PaymentInfo`.
 */
import { useLoad } from '@/core/hooks';
import type { BuyerPayment, Offer, PaymentPart } from '@/core/records';

import { PaymentTracking, PaymentTrackingLoader } from '../timeline';

import { PaymentInfo } from './PaymentInfo';
import { fetchTimeline, trackPayment } from './timeline';

interface Props {
  payment: PaymentPart | BuyerPayment;
  currency: string;
  /** Given when the seller wants to see the way of the payment, not only what holding it means. */
  offer: Offer | undefined;
}

export function HeldPayment({ payment, currency, offer }: Props) {
  const transaction = payment.balance_transaction_id;
  const isFollowed = Boolean(offer && transaction);
  const { data: timeline, state } = useLoad(
    async () => {
      const found = await fetchTimeline(transaction!);
      if (found) trackPayment(offer!, 'hold');
      return found;
    },
    { when: isFollowed },
  );

  if (isFollowed && state === 'loading') return <PaymentTrackingLoader />;
  // An empty timeline has to be kept out here, because `PaymentTracking` would take it for a bank
  // transfer and draw every step as completed.
  if (timeline && Object.keys(timeline).length) {
    return <PaymentTracking timeline={timeline} currency={currency} amount={payment.amount} />;
  }
  return (
    <PaymentInfo item={payment.item}>
      Payment has been received for enquiry and is currently in Quellary escrow. This will be released by the
      client at your request.
    </PaymentInfo>
  );
}
