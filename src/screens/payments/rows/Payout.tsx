/*
 * Loads the timeline of a payout and draws it with `PaymentTracking`; a failed load shows a
 * message and closes the sheet. A payment that isn't asked about is drawn from an empty timeline,
 * as a bank transfer.
 */
import { useLoad, useOnTrue } from '@/core/hooks';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { PaymentDetail } from '@/core/records';

import { PaymentTracking, PaymentTrackingLoader } from '../timeline';

import { fetchTimeline } from './timeline';

interface Props {
  payment: PaymentDetail;
  /** It went through the payment service, which knows its way. */
  isTracked: boolean;
  currency: string;
  close: () => Promise<void>;
}

/** The way of a payout to the bank. */
export function Payout({ payment, isTracked, currency, close }: Props) {
  const { balance_transaction_id: transaction, amount, payment_date } = payment;
  // The id may also be the text 'null', which is truthy and so needs a check of its own.
  const isAsked = isTracked && Boolean(transaction) && transaction !== 'null';
  const { data: timeline, state } = useLoad(() => fetchTimeline(transaction!), { when: isAsked });
  useOnTrue(state === 'failed', () => {
    ShowMessage.message(COMMON_FAILURE);
    void close();
  });

  if (isAsked && !timeline) return <PaymentTrackingLoader />;
  return (
    <PaymentTracking
      timeline={timeline ?? {}}
      currency={currency}
      amount={amount}
      paidOn={isTracked ? undefined : payment_date}
    />
  );
}
