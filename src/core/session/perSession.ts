import { sessionNumber } from './session';

/**
 * Gives a value that each session begins anew, as a queue: `const queue = perSession(turns)`. What the last seller
 * left in it, or still waits for, is none of the next one's.
 */
export function perSession<Value>(begin: () => Value) {
  let held: { session: number; value: Value } | undefined;
  return () => {
    const session = sessionNumber();
    if (held?.session !== session) held = { session, value: begin() };
    return held.value;
  };
}
