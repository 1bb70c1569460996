import { ApiCall, rowsOf } from '@/core/api';
import { ownPlace } from '@/core/kept';
import type { OrderDetails } from '@/core/records';
import { refreshSeller } from '@/core/refresh';
import { lookBack, whenSent } from '@/core/sending';
import { getSeller } from '@/core/store';

import { hasArrived, isOfAnother, isUnsaved, type Kept, type Trace } from '../rules/unsaved';
import { whatIsSent } from '../whatIsSent';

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

/** Everything without which a document would go out wrong, and what was written of it and isn't saved. */
export async function readDocument<Listed, Its extends DocumentTerms>(
  source: Source<Listed, Its>,
  order: OrderDetails,
  count: number | undefined,
) {
  const name = whatIsSent(source.kind, order.order_id, count);
  const place = ownPlace<Kept>(name);
  const [summaries, listed, refreshed, kept] = await Promise.all([
    ApiCall.getOrderFromInvoice(order.order_id).then(rowsOf),
    source.read(order),
    refreshSeller(),
    place.read(),
  ]);
  const summary = summaries?.[0];
  const seller = refreshed ?? getSeller();
  if (!summary || !listed || !seller) return undefined;
  const records = { order, seller, summary, ...listed };
  const storedAs = (its?: number) => openedAs(source, records, its).stored;
  // Whoever sees that it has arrived needn't be told of it when they save.
  await lookBack<Trace>(name, { hasArrived: async (sent) => hasArrived(sent, storedAs(sent.number)) });
  const stored = storedAs(count ?? kept?.number);
  const isIts = kept && !(stored && isOfAnother(kept, stored));
  if (isIts && isUnsaved(kept, stored)) return { summary, listed, records, kept };
  place.write(undefined);
  return count === undefined || storedAs(count) ? { summary, listed, records } : undefined;
}

/** Whether the server lacks something that was written of a document and can still be saved. Nothing when nobody can tell. */
export async function hasUnsaved<Listed, Its extends DocumentTerms>(
  source: Source<Listed, Its>,
  order: OrderDetails,
  count: number,
) {
  const name = whatIsSent(source.kind, order.order_id, count);
  if (!(await ownPlace<Kept>(name).read())) return false;
  await whenSent(name);
  const read = await readDocument(source, order, count);
  if (!read?.kept) return read && false;
  const opened = openedAs(source, read.records, count);
  return !(opened.stored && source.isSettled(opened));
}
