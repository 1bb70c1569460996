import type { BuyerPayment, Offer } from '@/core/records';
import { compareMoney } from '@/domain/money';
import { paymentsOf, payoutsOf } from '@/domain/payments';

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

/** Why a draft doesn't go to the client as the seller sees it; `now` is what the server has of it by then. */
export function whyNotSubmit(shown: Offer, now: Offer | undefined) {
  if (!now) return 'This offer was deleted elsewhere meanwhile.';
  if (!isDraft(now)) return 'Your client has this offer already.';
  const isSame = now.currency === shown.currency && compareMoney(now.total, shown.total) === 0;
  return isSame
    ? undefined
    : 'This offer was changed elsewhere meanwhile. Please check it before you submit it.';
}
