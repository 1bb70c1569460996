/**
 * Gives a promise that resolves after the delay and can't be cancelled.
 */
export const sleep = (milliseconds: number) =>
  new Promise<void>((passed) => setTimeout(passed, milliseconds));
