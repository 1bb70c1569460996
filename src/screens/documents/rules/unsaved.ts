import { textOf } from '@/core/helpers';

import type { PaymentRow } from './payments';
import type { Line, Written } from './written';

const signs: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#039': "'", '#39': "'" };

/** The server may keep signs, line breaks and blanks in its own way. */
const plain = (text: string) =>
  textOf(text)
    .replace(/<br\s*\/?>|&nbsp;/gi, ' ')
    .replace(/&(#?\w+);/g, (sign, name) => signs[name] ?? sign)
    .replace(/\s+/g, ' ')
    .trim();

/** It may also give them back in another order. */
const listed = ({ lines, payments }: Written, read: (row: Line | PaymentRow) => string) =>
  JSON.stringify([lines.map(read).sort(), payments.map(read).sort()]);

/** What the client pays for, and how. */
export const rowText = (written: Written) =>
  listed(written, ({ item, amount }) => `${amount} ${plain(item)}`);

/** All that the server is told. It has arrived when the document that is there says the same. */
export const contentOf = (written: Written) =>
  JSON.stringify([
    plain(written.to),
    written.currency,
    written.isGstRegistered,
    written.isDraft,
    rowText(written),
  ]);

/** What the server is asked for when the answer to a document was lost. */
export interface Trace {
  number: number;
  /** Missing for a new one, of which the number is enough. */
  content?: string;
}

export const hasArrived = ({ content }: Trace, stored: Written | undefined) =>
  stored !== undefined && (content === undefined || content === contentOf(stored));

/** Tells whether a document is still as it was. A payment of the client leaves it the same, and so does another name. */
export const versionOf = (written: Written) =>
  rowText(written) + listed(written, ({ record }) => String(record.invoice_detail_id));

/** What the device keeps of a document until the server has it. */
export interface Kept {
  written: Written;
  /** It has been sent as it is, and may have arrived without an answer. */
  isSent?: boolean;
  /** Of the document that it changes; a new one has none. */
  version?: string;
}

/**
 * False once the server has what was written, or another version of the document that it changes. `stored` are the
 * documents that it may have become.
 */
export function isUnsaved({ written, isSent, version }: Kept, stored: Written[]) {
  if (version === undefined) return !isSent || !stored.some((its) => rowText(its) === rowText(written));
  const isDone = (its: Written) => isSent && contentOf(its) === contentOf(written);
  const isBase = (its: Written) => version === versionOf(its) || written.sent === rowText(its);
  return stored.some((its) => isBase(its) && !isDone(its));
}
