import type { Id } from '@/core/api';
import type { DocumentItem, InvoiceRecord, QuoteRecord } from '@/core/records';

import type { Details, OlderKind, Row } from './kinds';

type Numbered = Pick<DocumentItem, 'quote_count' | 'invoice_count'>;

/**
 * The number of a document within its order, which its lines and parts bear, too. Those of an invoice that was a
 * quote bear both.
 */
export const countOf = (kind: OlderKind, row: Numbered) => row[`${kind}_count`] ?? 0;

/** What analytics calls a document. */
export const trackedId = (kind: OlderKind, orderId: Id, count: number) => ({
  [`${kind}_id`]: `${orderId}-${count}`,
});

export const nextCount = (kind: OlderKind, rows: Row[]) =>
  Math.max(0, ...rows.map((row) => countOf(kind, row))) + 1;

export const addresseeOf = (kind: OlderKind, row: Row) =>
  (row as Partial<QuoteRecord & InvoiceRecord>)[`${kind}_to`];

/** The lines and the parts of one document. */
export function ownRows(kind: OlderKind, { items, payments }: Details, count: number) {
  const isOwn = (row: Numbered) => countOf(kind, row) === count;
  return { items: (items ?? []).filter(isOwn), payments: (payments ?? []).filter(isOwn) };
}
