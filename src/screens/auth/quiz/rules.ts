import type { SellerDetails } from '@/core/records';

/** Whether each question was answered right, in their order. */
export type Results = readonly boolean[];

export const countRight = (results: Results) => results.filter(Boolean).length;

/** In percent, not rounded. */
export const scoreOf = (results: Results) => (countRight(results) / results.length) * 100;

export const hasPassed = (results: Results) => results.every(Boolean);

/** What the server is told of a finished quiz. That the seller failed again is no news to it. */
export function outcomeToSend(results: Results, known: SellerDetails['quiz']) {
  if (hasPassed(results)) return 'passed';
  return known === 'failed' ? undefined : 'failed';
}
