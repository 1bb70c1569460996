import type { OfferItem, PaymentPart } from '@/core/records';
import { amountText } from '@/domain/money';

import type { PaymentRow } from './payments';

/** One thing that the client pays for. */
export interface Line {
  key: number;
  item: string;
  /** Whole cents. */
  amount: string;
  /** What only the server reads. */
  record: OfferItem;
}

export const lineOf = (record: OfferItem, key: number): Line => ({
  key,
  item: record.item ?? '',
  amount: amountText(record.amount),
  record,
});

export const paymentOf = (record: PaymentPart, key: number): PaymentRow => ({
  ...lineOf(record, key),
  amountPercentage: 0,
});

/** What stands in the dialog for a line. */
export interface Entry {
  /** The line that it changes; a new one has none yet. */
  key?: number;
  item: string;
  /** Missing until something has been typed. */
  amount?: string;
}

/** What the dialog opens with for a line that is there, or for a new one. */
export function entryFor(lines: Line[], key?: number): Entry {
  const line = lines.find((each) => each.key === key);
  return line ? { key, item: line.item, amount: line.amount } : { item: '' };
}

/** Something was typed there that isn't in the document yet. */
export function isEntryTyped({ lines, entry }: Pick<Written, 'lines' | 'entry'>) {
  if (!entry) return false;
  const before = entryFor(lines, entry.key);
  return entry.item !== before.item || (entry.amount ?? '') !== (before.amount ?? '');
}

/** All that the seller has written, as plain data. */
export interface Written {
  to: string;
  currency: string;
  isGstRegistered: boolean;
  /** The client isn't to see the offer yet. */
  isDraft?: boolean;
  lines: Line[];
  payments: PaymentRow[];
  entry?: Entry;
  /** What the server has and the seller has taken out. */
  removedLines: OfferItem[];
  removedPayments: PaymentPart[];
}

/** A field that must be filled in, by what it asks for and the key of its row. */
export type Asked = 'to' | 'lines' | `${'line' | 'label' | 'share'} ${number}`;

/** Those that are empty. A payment of nothing is empty, too, though figures stand there. */
export function missingIn({ to, lines, payments }: Written): Asked[] {
  const asked: [Asked, unknown][] = [
    ['to', to.trim()],
    ['lines', lines.length],
    ...lines.map(({ key, item }): [Asked, unknown] => [`line ${key}`, item.trim()]),
    ...payments.flatMap(({ key, item, amountPercentage }): [Asked, unknown][] => [
      [`label ${key}`, item.trim()],
      [`share ${key}`, amountPercentage],
    ]),
  ];
  return asked.flatMap(([name, answer]) => (answer ? [] : [name]));
}

/** What comes of a change, or the reason why it can't be made. */
export type Changed = Written | string;

export const newKey = (rows: { key: number }[]) => Math.max(0, ...rows.map(({ key }) => key)) + 1;
