import type { ServerText } from '@/core/records';

/** The rate of each part of an amount, in its own currency, and where that part ends. */
type Slabs = [end: number, rate: number][];

const LOWER: Slabs = [
  [10_000, 0.2],
  [15_000, 0.15],
  [20_000, 0.1],
  [Infinity, 0.05],
];
const HIGHER: Slabs = [
  [15_000, 0.2],
  [20_000, 0.15],
  [25_000, 0.1],
  [Infinity, 0.05],
];

const SLABS: Record<string, Slabs | undefined> = {
  USD: LOWER,
  GBP: LOWER,
  CAD: LOWER,
  AUD: HIGHER,
  NZD: HIGHER,
};

/** In every other currency the commission is the same for any amount. */
export const hasSlabs = (currency: ServerText | undefined) => Boolean(currency && SLABS[currency]);

/**
 * The percent that the marketplace keeps of an amount: the more there is, the lower. Everybody works it out in
 * floating point, in this order, and the offer carries it: exact arithmetic would now and then differ by 0.01.
 */
export function checkCommissionSlabs(amount: number, currency: ServerText | undefined) {
  const slabs = SLABS[currency ?? ''] ?? HIGHER;
  if (!(amount > 0)) return slabs[0][1] * 100;
  let fee = 0;
  let start = 0;
  for (const [end, rate] of slabs) {
    fee += rate * Math.max(0, Math.min(amount, end) - start);
    start = end;
  }
  return Number(((fee / amount) * 100).toFixed(2));
}
