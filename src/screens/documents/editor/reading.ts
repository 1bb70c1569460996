import type { Id } from '@/core/api';
import { ownPlace } from '@/core/kept';
import type { OrderDetails } from '@/core/records';
import { lookBack, whenSent } from '@/core/sending';

import type { Kind } from '../rules/price';
import { isOfAnother, isUnsaved, type Kept } from '../rules/unsaved';
import { whatIsSent } from '../whatIsSent';

import { arrivalOf } from './arrival';
import { readRecords } from './records';
import type { DocumentTerms, Source } from './source';
import { takeHome } from './takeHome';

const keptOf = (kind: Kind, orderId: Id, count?: number) =>
  ownPlace<Kept>(whatIsSent(kind, orderId, count)).read();

/** Under which numbers something of a document may lie. What was begun as a new one, without any, may have become it. */
async function numbersOf(kind: Kind, orderId: Id, count?: number) {
  const begun = await keptOf(kind, orderId);
  return count !== undefined && begun?.number === count ? [undefined, count] : [count];
}

/** What a document is made from, and what was written of it and isn't saved. */
export async function readDocument<Listed, Its extends DocumentTerms>(
  source: Source<Listed, Its>,
  order: OrderDetails,
  count: number | undefined,
) {
  const { kind } = source;
  const id = order.order_id;
  const numbers = await numbersOf(kind, id, count);
  const names = numbers.map((its) => whatIsSent(kind, id, its));
  // What is still on its way is no longer what the form begins with.
  await Promise.all(names.map(whenSent));
  const read = await readRecords(source, order, count);
  if (!read) return undefined;
  const { find } = read;
  // Whoever sees here that it has arrived needn't be told of it when they save.
  const arrival = arrivalOf(kind, id, async () => find);
  for (const name of names) await lookBack(name, arrival);
  let number = count;
  for (const its of numbers) number = await takeHome(kind, id, its, find);

  const kept = await keptOf(kind, id, number);
  const opened = find(number);
  const { stored } = opened;
  const isIts = kept && !(stored && isOfAnother(kept, stored));
  const isLeft = isIts && isUnsaved(kept, stored);
  if (kept && !isLeft) ownPlace(whatIsSent(kind, id, number)).write(undefined);
  return { ...read, number, opened, kept: isLeft ? kept : undefined };
}

/** Whether the server lacks something that was written of a document and can still be saved. Nothing when nobody can tell. */
export async function hasUnsaved<Listed, Its extends DocumentTerms>(
  source: Source<Listed, Its>,
  order: OrderDetails,
  count: number,
) {
  const { kind } = source;
  const numbers = await numbersOf(kind, order.order_id, count);
  const kept = await Promise.all(numbers.map((its) => keptOf(kind, order.order_id, its)));
  if (!kept.some(Boolean)) return false;
  const read = await readDocument(source, order, count);
  if (!read) return undefined;
  const { opened } = read;
  return read.kept !== undefined && !(opened.stored && source.isSettled(opened));
}
