import { ApiCall, rowsOf } from '@/core/api';
import type { OrderDetails } from '@/core/records';
import { refreshSeller } from '@/core/refresh';
import { getSeller } from '@/core/store';

import type { Around, DocumentTerms, Opened, Source } from './source';

/** `count` is the number of the document to change. */
export function openedAs<Listed, Its extends DocumentTerms>(
  source: Source<Listed, Its>,
  records: Around & Listed,
  count?: number,
): Opened<Listed, Its> {
  const terms = source.termsOf(records, count);
  return { terms, records, stored: terms.edited && source.open(terms, records) };
}

/** Gives a document as the server has it, by its number. */
export type Find = (count?: number) => Opened<unknown, DocumentTerms>;

/** Everything without which a document would go out wrong. */
export async function readRecords<Listed, Its extends DocumentTerms>(
  source: Source<Listed, Its>,
  order: OrderDetails,
  count?: number,
) {
  const [summaries, listed, refreshed] = await Promise.all([
    ApiCall.getOrderFromInvoice(order.order_id).then(rowsOf),
    source.read(order, count),
    refreshSeller(),
  ]);
  const summary = summaries?.[0];
  const seller = refreshed ?? getSeller();
  if (!summary || !listed || !seller) return undefined;
  const find = (count?: number) => openedAs(source, { order, seller, summary, ...listed }, count);
  return { summary, listed, find };
}
