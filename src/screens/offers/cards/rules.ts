import { returnFormattedAmount } from '@/core/helpers';
import type { Amount, BuyerPayment, Offer, PaymentDetail, PaymentPart } from '@/core/records';
import { amountText, money, toCents, total } from '@/domain/money';
import { isThroughEscrow } from '@/domain/payments';
import { clientBalance, paymentsOf, payoutsOf } from '@/screens/openOrder';

import { countOf } from '../counts';

import type { DocumentFacts } from './facts';

/**
 * What the client has paid. Money in escrow is told by the parts of the document, which know whether it is held;
 * what came on other ways only by itself.
 */
export function clientRows(offer: Offer): (PaymentPart | BuyerPayment)[] {
  const payments = paymentsOf(offer);
  const others = payments.filter((payment) => !isThroughEscrow(payment));
  const parts = payments.length > others.length ? (offer.offer_deposits ?? []) : [];
  return [...parts, ...others].filter(({ is_approved }) => is_approved !== null);
}

/** What has gone on to the seller. */
const payoutRows = (offer: Offer): PaymentDetail[] =>
  payoutsOf(offer).filter(({ is_approved }) => is_approved !== 0 && is_approved !== null);

/** What the seller has still to get; a cent more or less comes from rounding. */
export function artistBalance(offer: Offer) {
  const paidOut = total(payoutsOf(offer).map(({ amount }) => amount));
  const balance = toCents(money(offer.total).minus(money(offer.qly_total)).minus(paidOut));
  return balance.abs().lte('0.01') ? money(0) : balance;
}

const grouped = (amount: Amount | undefined) =>
  amount === null || amount === undefined || amount === '' ? '' : returnFormattedAmount(amountText(amount));

/** An offer as its card shows it. One without a currency of its own is in the seller's. */
export const factsOf = (offer: Offer, sellerCurrency: string): DocumentFacts => ({
  title: `Offer - ${offer.offer_number}-${countOf(offer)}`,
  isDraft: Boolean(offer.offer_items?.[0]?.draft),
  isOnHold: offer.hold_full_payment === 1,
  currency: offer.currency || sellerCurrency,
  total: grouped(offer.total),
  cut: grouped(offer.qly_total),
  payable: grouped(offer.artist_total),
  payments: {
    isPaid: paymentsOf(offer).length > 0,
    client: clientRows(offer),
    clientBalance: amountText(clientBalance(offer)),
    payouts: payoutRows(offer),
    artistBalance: returnFormattedAmount(amountText(artistBalance(offer))),
    offer,
  },
});
