import { amountText } from '@/domain/money';

import { clearPayments, followTotal, readTyped, setAmount, setPercent, type PaymentRow } from './payments';
import { priceOf, type Terms } from './price';
import { entryFor, isEntryTyped, newKey, type Changed, type Entry, type Written } from './written';

export const openEntry = (written: Written, key?: number): Written => ({
  ...written,
  entry: entryFor(written.lines, key),
});

export const typeEntry = (written: Written, typed: Partial<Entry>): Written =>
  written.entry ? { ...written, entry: { ...written.entry, ...typed } } : written;

export const closeEntry = (written: Written): Written =>
  written.entry ? { ...written, entry: undefined } : written;

/** By the system's back, which neither gives up what was typed nor puts a price in that nobody has confirmed. */
export const leaveEntry = (written: Written): Changed =>
  isEntryTyped(written)
    ? 'Press “Continue” to keep this item, or the cross to give it up.'
    : closeEntry(written);

/** After a change that moves the total, the seller divides it anew. */
const dividedAnew = (written: Written, terms: Terms): Written => ({
  ...written,
  payments: clearPayments(written.payments, priceOf(written, terms).total),
});

/** Shares of an offer's total stay when its lines change. So do all payments when the total is still the same. */
function withLines(written: Written, lines: Written['lines'], terms: Terms): Written {
  const priced = { ...written, lines };
  const { total } = priceOf(priced, terms);
  if (total.eq(priceOf(written, terms).total)) return priced;
  if (terms.kind !== 'offer') return dividedAnew(priced, terms);
  return { ...priced, payments: followTotal(written.payments, total) };
}

const newLine = { err: { amount: false, item: false }, setByUser: true };
const newPart = { err: { amount: false, amountPercentage: false }, setByUser: true };

/** What was written of a document that is gone, for one in its place. */
export const asNew = (written: Written): Written => ({
  ...written,
  lines: written.lines.map((line) => ({ ...line, record: newLine })),
  payments: written.payments.map((row) => ({ ...row, record: newPart })),
  removedLines: [],
  removedPayments: [],
});

export function addLine(written: Written, item: string, amount: string, terms: Terms): Written {
  const line = { key: newKey(written.lines), item, amount: amountText(amount), record: newLine };
  return withLines(written, [...written.lines, line], terms);
}

export function saveEntry(written: Written, terms: Terms): Changed {
  if (!written.entry) return written;
  const { key, item, amount: typed } = written.entry;
  // The others may wait for a description until they are saved.
  const isWhole = item.trim() && typed !== undefined;
  if (terms.kind === 'offer' && !isWhole) return 'All Fields Are Mandatory';
  const amount = readTyped(typed ?? '', written.currency);
  if (typeof amount === 'string') return amount;
  const closed = closeEntry(written);
  if (key === undefined) return addLine(closed, item, amountText(amount), terms);
  const lines = written.lines.map((line) =>
    line.key === key ? { ...line, item, amount: amountText(amount) } : line,
  );
  return withLines(closed, lines, terms);
}

export function removeLine(written: Written, key: number, terms: Terms): Written {
  const removed = written.lines.find((line) => line.key === key)?.record;
  const removedLines = removed?.invoice_detail_id
    ? [...written.removedLines, { ...removed, is_deleted: 1 as const }]
    : written.removedLines;
  const lines = written.lines.filter((line) => line.key !== key);
  return withLines({ ...written, removedLines }, lines, terms);
}

/** Whoever taps the answer that stands there already loses nothing. */
export const answerGst = (written: Written, isGstRegistered: boolean, terms: Terms): Written =>
  isGstRegistered === written.isGstRegistered ? written : dividedAnew({ ...written, isGstRegistered }, terms);

/** Nothing is converted: the amounts keep their numbers. */
export function chooseCurrency(written: Written, currency: string, terms: Terms): Written {
  if (currency === written.currency) return written;
  const chosen = { ...written, currency };
  return priceOf(chosen, terms).subTotal.eq(0) ? chosen : dividedAnew(chosen, terms);
}

const withPayment = (written: Written, key: number, changes: Partial<PaymentRow>): Written => ({
  ...written,
  payments: written.payments.map((row) => (row.key === key ? { ...row, ...changes } : row)),
});

export const labelPayment = (written: Written, key: number, item: string) =>
  withPayment(written, key, { item });

/** While it is being typed, an amount moves nothing. */
export const typePayment = (written: Written, key: number, typed: string) =>
  withPayment(written, key, { typed });

export function addPayment(written: Written, terms: Terms): Written {
  const row: PaymentRow = {
    key: newKey(written.payments),
    item: '',
    amount: '0.00',
    amountPercentage: 0,
    is_approved: null,
    record: newPart,
  };
  return dividedAnew({ ...written, payments: [...written.payments, row] }, terms);
}

export function removePayment(written: Written, key: number, terms: Terms): Written {
  const removed = written.payments.find((row) => row.key === key)?.record;
  const removedPayments = removed?.invoice_detail_id
    ? [...written.removedPayments, { ...removed, is_deleted: 1 as const }]
    : written.removedPayments;
  const payments = written.payments.filter((row) => row.key !== key);
  return dividedAnew({ ...written, payments, removedPayments }, terms);
}

/** Takes over what has been typed as an amount. */
export function takePayment(written: Written, key: number, terms: Terms): Changed {
  const typed = written.payments.find((row) => row.key === key)?.typed;
  if (typed === undefined) return written;
  const its = { kind: terms.kind, currency: written.currency };
  const payments = setAmount(written.payments, key, typed, priceOf(written, terms).total, its);
  return typeof payments === 'string' ? payments : { ...written, payments };
}

/** Before a save: a field that still has the keyboard counts, too. */
export const takeAllPayments = (written: Written, terms: Terms) =>
  written.payments.reduce<Changed>(
    (taken, { key }) => (typeof taken === 'string' ? taken : takePayment(taken, key, terms)),
    written,
  );

export const sharePayment = (written: Written, key: number, percent: number, terms: Terms): Written => ({
  ...written,
  payments: setPercent(written.payments, key, percent, priceOf(written, terms).total),
});
