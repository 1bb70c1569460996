import { ApiCall } from '@/core/api';
import { forgetSaved } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { SellerPricing } from '@/core/records';
import { writeOnce } from '@/core/sending';
import { perSession } from '@/core/session';
import { actions } from '@/core/store';

import { readPrices, writeInTurn, writeValue, type Outcome } from '../common';

import type { Kind, ListingAnswers } from './kinds';
import { isAmong, isSame, type Added } from './rules';

const waiting = perSession(() => ({ count: 0 }));

/**
 * Each field and tick is written at once, in the order in which they were left. Only after the last are the
 * records fetched anew: in between, they would undo what still waits. Gives whether the server has it.
 */
export async function write(save: () => Promise<Outcome>) {
  const writes = waiting();
  writes.count += 1;
  const outcome = await writeInTurn(save).finally(() => (writes.count -= 1));
  if (outcome.notice) ShowMessage.message(outcome.notice);
  if (!writes.count) actions.reloadSellerDetails(true);
  return !outcome.failed;
}

/** Whoever opens the form again at once must not be shown what stood there before. */
export async function readListings(category: number) {
  await writeInTurn(async () => ({}));
  return readPrices(category);
}

/** New listings go out one after the other under this name, which is also that of their unsaved answers. */
export const newListingOf = ({ heading }: Kind) => `new ${heading} listing`;

/** Gives whether it is there now. `known` are the rows from before: another one like it is no answer. */
export const addListing = (kind: Kind, answers: ListingAnswers, known: SellerPricing[]) =>
  write(async () => {
    const { category, added } = kind;
    const row = { ...answers, status: 'active', category_id: category } as Partial<SellerPricing>;
    const sent = await writeOnce<unknown, Added>(newListingOf(kind), {
      content: row,
      trace: { answers, known: known.map(({ id }) => id) },
      write: () => ApiCall.addSellerPricing(row),
      async hasArrived(sought) {
        const rows = await readPrices(category, sought.known);
        return rows && isAmong(rows, sought);
      },
      onArrival: (sent) => forgetSaved(newListingOf(kind), sent.answers),
    });
    return sent ? { notice: added } : { failed: 'refused' };
  });

const update = (
  id: number,
  changes: Partial<SellerPricing>,
  notice: string,
  hasArrived: () => Promise<boolean>,
) =>
  write(() =>
    writeValue({
      what: `listing ${id}`,
      content: changes,
      notice,
      write: () => ApiCall.updateSellerPricing(changes, id),
      hasArrived,
    }),
  );

export const changeListing = ({ category, updated }: Kind, id: number, changes: ListingAnswers) =>
  update(id, { ...changes, category_id: category } as Partial<SellerPricing>, updated, async () => {
    const row = (await readPrices(category))?.find((each) => each.id === id);
    return row !== undefined && isSame(row, changes);
  });

export const deleteListing = ({ category, deleted }: Kind, id: number) =>
  update(id, { category_id: category, is_deleted: 1 }, deleted, async () => {
    const rows = await readPrices(category);
    return rows !== undefined && !rows.some((each) => each.id === id);
  });
