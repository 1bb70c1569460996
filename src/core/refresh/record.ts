import { answersHeard } from '@/core/api';
import { sessionNumber } from '@/core/session';

/**
 * A record that many screens ask for. They share a request that is already running, unless the server has
 * answered something since: that may have changed the record without the running request knowing.
 */
export function record<Value>(fetch: () => Promise<Value | undefined>, keep: (value: Value) => void) {
  let running: { session: number; heard: number; result: Promise<Value | undefined> } | undefined;
  let kept: { run: number; value: Value } | undefined;
  let runs = 0;

  async function load(run: number, session: number) {
    const value = await fetch();
    if (session !== sessionNumber()) return undefined;
    if (kept && kept.run > run) return kept.value;
    if (value === undefined) return undefined;
    kept = { run, value };
    keep(value);
    return value;
  }

  return () => {
    const session = sessionNumber();
    const heard = answersHeard();
    if (running?.session === session && running.heard === heard) return running.result;
    const result = load(++runs, session).finally(() => {
      if (running?.result === result) running = undefined;
    });
    running = { session, heard, result };
    return result;
  };
}
