import type { BuyerPayment, Offer } from '@/core/records';
import { paymentsOf, payoutsOf } from '@/screens/openOrder';

import { isDraft } from '../isDraft';

const isOutsideEscrow = ({ is_payout_payment: through }: BuyerPayment) => through === null || through === 0;

/** What can be done with an offer: money that has come ties it down. */
export function choicesOf(offer: Offer) {
  const isSent = !isDraft(offer);
  const payments = paymentsOf(offer);
  return {
    submit: !isSent,
    edit: !payments.some(isOutsideEscrow),
    attachInvoice: isSent,
    attachQuote: isSent && Boolean(offer.offer_items?.[0]?.is_make_an_offer),
    remove: payments.length === 0 && payoutsOf(offer).length === 0,
  };
}
