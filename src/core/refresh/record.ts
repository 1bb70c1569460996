import { shared } from './shared';

/** A record that many screens ask for. An answer that comes late never takes the place of a newer one. */
export function record<Value>(fetch: () => Promise<Value | undefined>, keep: (value: Value) => void) {
  let kept: { number: number; value: Value } | undefined;
  return shared(async ({ number, isInSession }) => {
    const value = await fetch();
    if (!isInSession()) return undefined;
    if (kept && kept.number > number) return kept.value;
    if (value === undefined) return undefined;
    kept = { number, value };
    keep(value);
    return value;
  });
}
