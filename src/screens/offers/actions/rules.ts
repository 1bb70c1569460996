import type { BuyerPayment, Offer } from '@/core/records';
import { paymentsOf, payoutsOf } from '@/screens/openOrder';

const isOutsideEscrow = ({ is_payout_payment: through }: BuyerPayment) =>
  through === null || String(through) === '0';

/** What can be done with an offer: money that has come ties it down. */
export function choicesOf(offer: Offer) {
  const { draft, is_make_an_offer } = offer.offer_items?.[0] ?? {};
  const payments = paymentsOf(offer);
  return {
    submit: Boolean(draft),
    edit: !payments.some(isOutsideEscrow),
    attachInvoice: !draft,
    attachQuote: Boolean(is_make_an_offer) && draft === 0,
    remove: payments.length === 0 && payoutsOf(offer).length === 0,
  };
}
