import { textOf } from '@/core/helpers';
import type { PaymentPart } from '@/core/records';

import type { PaymentRow } from './payments';
import type { Line, Written } from './written';

const signs: Record<string, string> = { lt: '<', gt: '>', quot: '"', '#039': "'", '#39': "'" };

/** The server may keep signs, line breaks and blanks in its own way, and signs once more at each save. */
const plain = (text: string) =>
  textOf(text)
    .replace(/&(amp;)+/gi, '&')
    .replace(/<br\s*\/?>|&nbsp;/gi, ' ')
    .replace(/&(#?\w+);/g, (sign, name) => signs[name] ?? sign)
    .replace(/\s+/g, ' ')
    .trim();

type Rows = Pick<Written, 'lines' | 'payments'>;

/** What the client pays for, and how. The server may give it back in another order. */
export function rowText({ lines, payments }: Rows) {
  const read = ({ item, amount }: Line | PaymentRow) => `${amount} ${plain(item)}`;
  return JSON.stringify([lines.map(read).sort(), payments.map(read).sort()]);
}

/** All that the server is told. It has arrived when the document that is there says the same. */
export const contentOf = (written: Written) =>
  JSON.stringify([
    plain(written.to),
    written.currency,
    written.isGstRegistered,
    written.isDraft,
    rowText(written),
  ]);

/** Tells whether a document is still as it was. Neither a payment of the client nor its way to them changes it. */
export const versionOf = (written: Written) => contentOf({ ...written, isDraft: undefined });

/** What the server is asked for when the answer to a document was lost. */
export interface Trace {
  /** Under which it is looked for. */
  number: number;
  content: string;
}

/**
 * `stored` is what the server has right before. What the client is sent once more as it was can't be told from what
 * they have: then nothing counts as arrived.
 */
export function traceOf(
  written: Written,
  number: number,
  stored: Written | undefined,
  isNews: boolean,
): Trace {
  const content = contentOf(written);
  return { number, content: isNews && stored && contentOf(stored) === content ? '' : content };
}

export const hasArrived = ({ content }: Trace, stored: Written | undefined) =>
  stored !== undefined && content === contentOf(stored);

/** What the device keeps of a document until the server has it. */
export interface Kept {
  written: Written;
  /**
   * The version with which the form began, and those that it has sent since. Any other that the server has was made
   * elsewhere.
   */
  known: string[];
  /** Under which it was sent last. */
  number?: number;
}

/** What stands in a field that hasn't been taken over counts, too. */
const isTyping = ({ entry, payments }: Written) =>
  entry !== undefined || payments.some(({ typed }) => typed !== undefined);

/** False while nothing has been changed, and once the server has it. */
export function isUnsaved({ written, known }: Kept, stored: Written | undefined) {
  const version = versionOf(written);
  if (isTyping(written) || !known.includes(version)) return true;
  return known.length > 1 && !(stored && versionOf(stored) === version);
}

const idOf = ({ invoice_detail_id }: PaymentPart) => invoice_detail_id;

interface Row {
  record: PaymentPart;
}

/** Gives rows the ids under which the server has them, and takes out what else it has. */
function matched<Its extends Row>(rows: Its[], removed: PaymentPart[], stored: Row[], isOwn: boolean) {
  const saved = stored.map(({ record }) => record);
  const known = [...rows.map(({ record }) => record), ...removed].map(idOf);
  const unknown = saved.filter((record) => !known.includes(idOf(record)));
  const taken = rows.map((row) => {
    const id = idOf(row.record);
    if (id && saved.some((record) => idOf(record) === id)) return row;
    const part = isOwn && !id ? unknown.shift() : undefined;
    return { ...row, record: { ...row.record, invoice_detail_id: part && idOf(part) } };
  });
  return {
    rows: taken,
    removed: [...removed, ...unknown.map((part) => ({ ...part, is_deleted: 1 as const }))],
  };
}

/**
 * What is sent in the place of what is `stored` by then. Where that is the form's own, which has arrived without an
 * answer, its new rows are there already: sent again as they were, they would be added once more.
 */
export function inPlaceOf(stored: Written, written: Written, isOwn: boolean): Written {
  const lines = matched(written.lines, written.removedLines, stored.lines, isOwn);
  const payments = matched(written.payments, written.removedPayments, stored.payments, isOwn);
  return {
    ...written,
    lines: lines.rows,
    removedLines: lines.removed,
    payments: payments.rows,
    removedPayments: payments.removed,
  };
}
