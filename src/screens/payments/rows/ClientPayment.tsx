import { useId } from 'react';
import { StyleSheet } from 'react-native';

import type { BuyerPayment, Offer, PaymentPart } from '@/core/records';
import { isHeld, isThroughEscrow } from '@/domain/payments';
import { showSheet } from '@/widgets/sheet';

import { BankReceipt } from './BankReceipt';
import { HeldPayment } from './HeldPayment';
import { PaymentInfo } from './PaymentInfo';
import { PaymentRow } from './PaymentRow';
import { PaymentSheet } from './PaymentSheet';
import { TrackLink } from './TrackLink';

const PROCESSED =
  'Congratulations! Your client has processed the payment, and the funds will be deposited into your bank account within the next few business days.';
const RELEASED =
  'Congratulations! Your payment has been released by the client. You will receive the amount in your bank account within 2-5 business days.';

interface Props {
  paymentItem: PaymentPart | BuyerPayment;
  /** Its number among the shown ones, from 1. */
  indexToShow: number;
  /** A code, or an empty text. */
  currency: string;
  /** Missing on invoices of older orders, whose payments can't be followed. */
  offerItem?: Offer;
}

interface Opened {
  payment: Props['paymentItem'];
  /** Whose way is to be shown, if that was asked for. */
  offer?: Offer;
}

/** What the client has paid at once. */
export function ClientPayment({ paymentItem, indexToShow, currency, offerItem }: Props) {
  const sheet = useId();
  const { balance_transaction_id, file_url } = paymentItem;
  const explain = (offer?: Offer) => showSheet(sheet, { payment: paymentItem, offer } satisfies Opened);
  const isOnItsWay =
    isThroughEscrow(paymentItem) || (balance_transaction_id !== '' && balance_transaction_id !== null);

  return (
    <>
      <PaymentRow
        title={`Client Payment ${indexToShow}:`}
        payment={paymentItem}
        currency={currency}
        onPress={() => explain()}
      />
      {offerItem && isHeld(paymentItem) && isOnItsWay && (
        <TrackLink onPress={() => explain(offerItem)} style={styles.track} />
      )}
      <BankReceipt link={file_url} label={`Bank Receipt  ${indexToShow}`} />
      <PaymentSheet<Opened> id={sheet}>
        {({ payment, offer }) =>
          isHeld(payment) ? (
            <HeldPayment payment={payment} currency={currency} offer={offer} />
          ) : (
            <PaymentInfo item={payment.item}>{payment.is_approved === 1 ? RELEASED : PROCESSED}</PaymentInfo>
          )
        }
      </PaymentSheet>
    </>
  );
}

const styles = StyleSheet.create({ track: { alignSelf: 'center' } });
