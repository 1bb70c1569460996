import type { SellerPricing } from '@/core/records';
import { compareMoney } from '@/domain/money';

import type { ListingAnswers } from './kinds';

/** The listings of a category, without the row of its minimum amount. */
export const listingsIn = (rows: SellerPricing[]) =>
  rows.filter(({ title }) => title !== null && title !== undefined);

/** The server may write a price in its own way, as 45.5 for "45.50", and leave out spaces at the ends. */
export const isSame = (row: SellerPricing, { price, ...texts }: ListingAnswers) =>
  (price === undefined || !compareMoney(row.price, price)) &&
  Object.entries(texts).every(
    ([name, text]) => String(row[name as keyof typeof texts] ?? '').trim() === String(text ?? '').trim(),
  );

/** What finds a new listing whose answer was lost. */
export interface Added {
  answers: ListingAnswers;
  /** The ids of the rows that were there before it. */
  known: number[];
}

export const isAmong = (rows: SellerPricing[], { answers, known }: Added) =>
  rows.some((row) => isSame(row, answers) && !known.includes(row.id));
