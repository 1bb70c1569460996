import { returnFormattedAmount } from '@/core/helpers';
import type { Amount, Offer } from '@/core/records';
import { amountText, money, toCents, total } from '@/domain/money';
import { clientBalance, clientRows, paymentsOf, payoutRows, payoutsOf } from '@/domain/payments';
import type { DocumentFacts } from '@/screens/documents';

import { countOf } from '../counts';
import { isDraft } from '../isDraft';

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
  isDraft: isDraft(offer),
  isOnHold: offer.hold_full_payment === 1,
  currency: offer.currency || sellerCurrency,
  total: grouped(offer.total),
  cut: grouped(offer.qly_total),
  payable: grouped(offer.artist_total),
  payments: {
    isPaid: paymentsOf(offer).length > 0,
    client: clientRows(offer, offer.offer_deposits),
    clientBalance: amountText(clientBalance(offer)),
    payouts: payoutRows(offer),
    artistBalance: returnFormattedAmount(amountText(artistBalance(offer))),
    offer,
  },
});
