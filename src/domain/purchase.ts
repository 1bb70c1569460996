import type { Found, Run } from '@/core/hooks';
import { sleep } from '@/core/sleep';
import { actions, getState } from '@/core/store';

const PAUSE = 3000;

/**
 * Loads what the seller may just have paid for in the browser. Then everything is asked for anew, until the
 * server has answered: whoever has paid is let through.
 */
export async function loadBought(run: Run, load: (mayBeBought: boolean) => Promise<Found>): Promise<Found> {
  const mayBeBought = getState().planPurchasedFromWebview;
  const found = await load(mayBeBought);
  if (!mayBeBought || !run.goesOn()) return found;
  if (found === 'failed') {
    await sleep(PAUSE);
    return run.goesOn() ? loadBought(run, load) : found;
  }
  actions.setPlanPurchasedFromWebview(false);
  return found;
}
