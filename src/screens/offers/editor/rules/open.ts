import type { Amount, Offer, PaymentPart } from '@/core/records';
import { amountText } from '@/domain/money';
import { isPaid, isThroughEscrow } from '@/domain/payments';
import {
  addLine,
  followPayment,
  lineOf,
  newKey,
  paymentOf,
  priceOf,
  removeLine,
  sharePayment,
  withShares,
  type Written,
} from '@/screens/documents/rules';

import { isDraft } from '../../isDraft';

import type { OfferTerms, Records } from './terms';

const partOf = (record: PaymentPart, key: number) => ({
  ...paymentOf(record, key),
  is_approved: record.is_approved ?? null,
});

const FIRST_PAYMENTS = ['Deposit Required', 'Remaining Amount'];

/** Whoever isn't asked is sent as not registered, whatever an earlier offer says. */
const isRegistered = ({ isGstAvailable }: OfferTerms, offer: Offer | undefined) =>
  isGstAvailable && offer?.is_seller_gst_register === 1;

/** What the form begins with. */
export function openOffer(terms: OfferTerms, { summary }: Pick<Records, 'summary'>): Written {
  const { edited } = terms;
  const like = edited ?? terms.first;
  const client = [summary.user_first, summary.user_last].filter(Boolean).join(' ');
  const written: Written = {
    to: like?.offer_to ?? client ?? '',
    currency: terms.currency,
    isGstRegistered: isRegistered(terms, like),
    isDraft: !edited || isDraft(edited),
    lines: (edited?.offer_items ?? []).map(lineOf),
    payments: (edited?.offer_deposits ?? FIRST_PAYMENTS.map((item) => ({ item }))).map(partOf),
    removedLines: [],
    removedPayments: [],
  };
  return edited
    ? { ...written, payments: withShares(written.payments, priceOf(written, terms).total) }
    : written;
}

/** What the price calculator has worked out. */
export interface Seed {
  amount: Amount;
  title: string;
  currency?: string | null;
}

/** A price that was worked out before for the same, and is still in an unsaved offer, gives way to the new one. */
export function withSeed(written: Written, { amount, title, currency }: Seed, terms: OfferTerms) {
  const before = written.lines.find(({ item }) => item === title);
  const rest = before ? removeLine(written, before.key, terms) : written;
  const priced = addLine({ ...rest, currency: currency || rest.currency }, title, amountText(amount), terms);
  // What the seller has divided stays so.
  const isDivided = priced.payments.some(({ amountPercentage }) => amountPercentage);
  return isDivided ? priced : sharePayment(priced, priced.payments[0].key, 50, terms);
}

const isSame = (one: PaymentPart, other: PaymentPart) => one.invoice_detail_id === other.invoice_detail_id;

/**
 * The client may pay while the offer is being edited: what they paid stays, and as they paid it. The GST answer
 * and the currency can't be changed any more either, so the ones that they paid by hold.
 */
export function withPaid(written: Written, terms: OfferTerms): Written {
  const isGstRegistered = terms.payments.length ? isRegistered(terms, terms.edited) : written.isGstRegistered;
  const currency = terms.payments.some(isThroughEscrow) ? terms.currency : written.currency;
  const isTied = isGstRegistered === written.isGstRegistered && currency === written.currency;

  const held = written.payments.filter(isPaid).map(({ record }) => record);
  const paid = (terms.edited?.offer_deposits ?? []).filter(isPaid);
  const news = paid.filter((part) => !held.some((record) => isSame(record, part)));
  if (!news.length && isTied) return written;

  const payments = news.reduce((rows, part) => {
    const open = rows.find(({ record }) => isSame(record, part));
    const row = partOf(part, open?.key ?? newKey(rows));
    return open ? rows.map((each) => (each === open ? row : each)) : [row, ...rows];
  }, written.payments);
  const tied = { ...written, isGstRegistered, currency };
  return {
    ...tied,
    payments: followPayment(payments, priceOf(tied, terms).total),
    removedPayments: written.removedPayments.filter((part) => !news.some((each) => isSame(each, part))),
  };
}
