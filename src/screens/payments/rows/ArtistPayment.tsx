import { useId } from 'react';
import { StyleSheet } from 'react-native';

import type { Offer, PaymentDetail } from '@/core/records';
import { isThroughEscrow } from '@/domain/payments';
import { showSheet } from '@/widgets/sheet';

import { BankReceipt } from './BankReceipt';
import { CommissionLine } from './CommissionLine';
import { PaymentRow } from './PaymentRow';
import { PaymentSheet } from './PaymentSheet';
import { Payout } from './Payout';
import { trackPayment } from './timeline';
import { TrackLink } from './TrackLink';

interface Props {
  paymentItem: PaymentDetail;
  /** Its number among the shown ones, from 1. */
  paymentIndex: number;
  /** A code, or an empty text. */
  currency: string;
  /** Missing on invoices of older orders, whose payments can't be followed. */
  offerItem?: Offer;
}

interface Opened {
  payment: PaymentDetail;
  /** It went through the payment service, which knows its way. */
  isTracked: boolean;
}

/** What has gone on to the seller at once. */
export function ArtistPayment({ paymentItem, paymentIndex, currency, offerItem }: Props) {
  const sheet = useId();
  const { balance_transaction_id: transaction, file_url } = paymentItem;

  function track() {
    const isTracked =
      offerItem !== undefined && isThroughEscrow(paymentItem) && transaction !== '' && transaction !== null;
    if (offerItem) trackPayment(offerItem, isTracked ? 'approved' : 'bank transfer');
    showSheet(sheet, { payment: paymentItem, isTracked } satisfies Opened);
  }

  return (
    <>
      <PaymentRow title={`Artist Payment ${paymentIndex}:`} payment={paymentItem} currency={currency} />
      <CommissionLine payment={paymentItem} currency={currency} />
      <BankReceipt link={file_url} label={`Bank Receipt ${paymentIndex}`} />
      <TrackLink onPress={track} style={styles.track} />
      <PaymentSheet<Opened> id={sheet}>
        {(opened, close) => <Payout {...opened} currency={currency} close={close} />}
      </PaymentSheet>
    </>
  );
}

const styles = StyleSheet.create({ track: { alignSelf: 'flex-start' } });
