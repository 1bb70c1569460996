import { answersHeard } from '@/core/api';
import { sessionNumber } from '@/core/session';

/**
 * A fetch that several screens ask for. They share one that is already running, unless the server has
 * answered something since: the seller may have been to a payout page meanwhile. Only the newest one counts.
 */
export function shared<Result>(fetch: (isNewest: () => boolean) => Promise<Result>) {
  let running: { session: number; heard: number; result: Promise<Result> } | undefined;
  let runs = 0;
  return () => {
    const session = sessionNumber();
    const heard = answersHeard();
    if (running?.session === session && running.heard === heard) return running.result;
    const run = ++runs;
    const result = fetch(() => run === runs && session === sessionNumber()).finally(() => {
      if (running?.result === result) running = undefined;
    });
    running = { session, heard, result };
    return result;
  };
}
