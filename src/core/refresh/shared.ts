import { answersHeard } from '@/core/api';
import { sessionNumber } from '@/core/session';

interface Run {
  /** The newest one has the highest. */
  number: number;
  isInSession: () => boolean;
  /** And nobody has asked anew since. */
  isNewest: () => boolean;
}

/**
 * A fetch that several ask for. They share one that is already running, unless the server has answered
 * something since: that may have changed what is fetched without the running request knowing.
 */
export function shared<Result>(fetch: (run: Run) => Promise<Result>) {
  let running: { session: number; heard: number; result: Promise<Result> } | undefined;
  let runs = 0;
  return () => {
    const session = sessionNumber();
    const heard = answersHeard();
    if (running?.session === session && running.heard === heard) return running.result;
    const number = ++runs;
    const isInSession = () => session === sessionNumber();
    const isNewest = () => number === runs && isInSession();
    const result = fetch({ number, isInSession, isNewest }).finally(() => {
      if (running?.result === result) running = undefined;
    });
    running = { session, heard, result };
    return result;
  };
}
