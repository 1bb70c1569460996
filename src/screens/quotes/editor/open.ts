import type { PaymentPart } from '@/core/records';
import { lineOf, paymentOf, priceOf, withShares, type Written } from '@/screens/documents/rules';

import { kinds } from '../kinds';

import type { OlderTerms, Records } from './terms';

const partOf = (record: PaymentPart, key: number) => paymentOf({ ...record, setByUser: true }, key);

const firstPayments = ['Deposit Required', 'Remaining Amount'].map((item) => ({
  item,
  err: { amount: false, amountPercentage: false },
}));

/** What the form begins with. */
export function openDocument(terms: OlderTerms, { summary, seller }: Records, now: Date): Written {
  const { kind, number, edited } = terms;
  const opened = { ...kinds[kind].numbered(number, now.toISOString()), error: {} };
  const client = [summary.user_first, summary.user_last].filter(Boolean).join(' ');
  const written: Written = {
    to: edited ? (edited.to ?? '') : client,
    currency: summary.currency || seller.currency || '',
    isGstRegistered: terms.isGstAvailable && edited?.is_seller_gst_register === 1,
    lines: (edited?.items ?? []).map((record, key) => lineOf({ ...record, ...opened }, key)),
    payments: edited
      ? edited.payments.map((record, key) => partOf({ ...record, ...opened }, key))
      : firstPayments.map(partOf),
    removedLines: [],
    removedPayments: [],
  };
  return edited
    ? { ...written, payments: withShares(written.payments, priceOf(written, terms).total) }
    : written;
}
