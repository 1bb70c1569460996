/*
 * Pins down three rules of the preview: how artworks are split into pages, which amount the price
 * line names, and how a city and its country are joined. The rules are plain functions, so each
 * case is a call and its result.
 */
import type { SellerPricing } from '@/core/records';

import { locationOf, pagesOf, priceLine } from './rules';

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

// Three artworks fill no page but still get one. Of seven, the last three are dropped, and 14 are
// first cut to 12, which gives three pages.
test.each([
  [3, [[1, 2, 3]]],
  [7, [[1, 2, 3, 4]]],
  [
    11,
    [
      [1, 2, 3, 4],
      [5, 6, 7, 8],
    ],
  ],
  [
    14,
    [
      [1, 2, 3, 4],
      [5, 6, 7, 8],
      [9, 10, 11, 12],
    ],
  ],
])('%s artworks on the pages of a search', (count, pages) => {
  expect(pagesOf(numbers(count))).toEqual(pages);
});

test('the price is the first of the category, or what a muralist asks at least', () => {
  const seller = { currency_sign: '$', threshold_amount: 1500 };
  const prices = [
    { category_id: 32, price: 1200 },
    { category_id: 32, price: 90 },
  ] as SellerPricing[];
  expect(priceLine(seller, prices, 32)).toBe('Pricing Starts at $1,200');
  // No row has category 1, so the threshold of 1500 steps in. The last case has no row either, but
  // 32 is not the mural category and gets no line.
  expect(priceLine(seller, prices, 1)).toBe('Pricing Starts at $1,500');
  expect(priceLine({ ...seller, threshold_amount: 0 }, prices, 1)).toBeUndefined();
  expect(priceLine(seller, [], 32)).toBeUndefined();
});

test('a city that is its country is named once', () => {
  expect(locationOf({ local_city_name: 'Singapore', country_name: 'Singapore' })).toBe('Singapore');
  expect(locationOf({ local_city_name: 'Melbourne', country_name: 'Australia' })).toBe(
    'Melbourne, Australia',
  );
  expect(locationOf({ local_city_name: '', country_name: 'Australia' })).toBeUndefined();
});
