import { textOf } from '@/core/helpers';
import type { DocumentItem, DocumentPaymentPart } from '@/core/records';
import { amountText } from '@/domain/money';
import { priceOf, withShares, type Line, type PaymentRow, type Written } from '@/screens/documents';

import { kinds } from '../kinds';

import type { OlderTerms, Records } from './terms';

const lineOf = (record: DocumentItem, key: number): Line => ({
  key,
  item: textOf(record.item),
  amount: amountText(record.amount),
  record,
});

const paymentOf = (record: DocumentPaymentPart, key: number): PaymentRow => ({
  key,
  item: textOf(record.item),
  amount: amountText(record.amount),
  amountPercentage: 0,
  record: { ...record, setByUser: true },
});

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
    to: edited ? textOf(edited.to) : client,
    currency: summary.currency || seller.currency || '',
    isGstRegistered: terms.isGstAvailable && edited?.is_seller_gst_register === 1,
    lines: (edited?.items ?? []).map((record, key) => lineOf({ ...record, ...opened }, key)),
    payments: edited
      ? edited.payments.map((record, key) => paymentOf({ ...record, ...opened }, key))
      : firstPayments.map(paymentOf),
    removedLines: [],
    removedPayments: [],
  };
  return edited
    ? { ...written, payments: withShares(written.payments, priceOf(written, terms).total) }
    : written;
}
