import { ApiCall } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { SellerPricing } from '@/core/records';
import { perSession } from '@/core/session';
import { actions } from '@/core/store';

import { readPrices, writeInTurn, writeValue, type Outcome } from '../common';

import type { Kind, ListingAnswers } from './kinds';
import { isSame } from './rules';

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

/** Gives whether it is there now. `known` are the rows from before: another one like it is no answer. */
export const addListing = (
  once: Once,
  { category, added }: Kind,
  answers: ListingAnswers,
  known: SellerPricing[],
) =>
  write(async () => {
    const row = { ...answers, status: 'active', category_id: category } as Partial<SellerPricing>;
    const sent = await once({
      content: row,
      trace: { answers, known: known.map(({ id }) => id) },
      write: () => ApiCall.addSellerPricing(row),
      hasArrived: async (sought) => {
        const rows = await readPrices(category);
        return rows?.some((each) => isSame(each, sought.answers) && !sought.known.includes(each.id));
      },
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
