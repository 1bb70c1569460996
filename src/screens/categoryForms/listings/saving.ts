import { ApiCall } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { SellerPricing } from '@/core/records';
import { perSession } from '@/core/session';
import { actions } from '@/core/store';

import { outcomeOf, readPrices, writeInTurn, type Outcome } from '../common';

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

/** Gives whether it is there now. `known` are the rows from before: another one like it is no answer. */
export async function addListing(
  once: Once,
  { category, added }: Kind,
  answers: ListingAnswers,
  known: SellerPricing[],
) {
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
  if (!sent) return false;
  ShowMessage.message(added);
  actions.reloadSellerDetails(true);
  return true;
}

const update = (
  id: number,
  changes: Partial<SellerPricing>,
  notice: string,
  hasArrived: () => Promise<boolean>,
) => write(async () => outcomeOf(await ApiCall.updateSellerPricing(changes, id), notice, hasArrived));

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
