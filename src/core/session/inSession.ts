import { sessionNumber } from './session';

/**
 * Waits for something, and goes on only in the session in which it was begun. Otherwise the wait never ends: whatever
 * the seller had asked for would go on in the name of whoever has signed in since.
 */
export async function inSession<Result>(begun: Promise<Result>): Promise<Result> {
  const session = sessionNumber();
  const result = await begun;
  return session === sessionNumber() ? result : new Promise<never>(() => {});
}
