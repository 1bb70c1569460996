import { shared } from './shared';

/** A record that many screens ask for. An answer that comes late never takes the place of a newer one. */
export function refresher<Value>(fetch: () => Promise<Value | undefined>, keep: (value: Value) => void) {
  let newest = 0;
  let kept: { number: number; value: Value } | undefined;

  const refresh = shared(async ({ number, isInSession }) => {
    newest = number;
    const value = await fetch();
    if (!isInSession()) return undefined;
    if (kept && kept.number >= number) return kept.value;
    if (value === undefined) return undefined;
    kept = { number, value };
    keep(value);
    return value;
  });

  /** For what the seller has just changed: no answer that was asked for before undoes it. */
  function change(value: Value) {
    kept = { number: newest, value };
    keep(value);
  }
  return Object.assign(refresh, { change });
}
