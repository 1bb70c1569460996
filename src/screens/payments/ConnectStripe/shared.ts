import { sessionNumber } from '@/core/session';

/** A fetch that several screens ask for: they share a request that is already running. */
export function shared<Result>(fetch: (stillOurs: () => boolean) => Promise<Result>) {
  let running: { session: number; result: Promise<Result> } | undefined;
  return () => {
    const session = sessionNumber();
    if (running?.session === session) return running.result;
    const result = fetch(() => session === sessionNumber()).finally(() => {
      if (running?.result === result) running = undefined;
    });
    running = { session, result };
    return result;
  };
}
