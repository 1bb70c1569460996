/*
 * Pins down what is told from an order's own fields, and how hidden texts are masked.
 */
import { isSoldArtwork, masked, usesOffers } from './orderFacts';

// The first second of the cutoff already counts.
test.each([
  ['2022-08-22 23:59:59', false],
  ['2022-08-23 00:00:00', true],
  ['undefined', false],
  ['0000-00-00 00:00:00', false],
  [undefined, false],
])('an order created at %p uses offers: %p', (created, offers) => {
  expect(usesOffers(created)).toBe(offers);
});

test.each([
  [7, true],
  [0, true],
  [null, false],
  [undefined, false],
])('sold_product_id %p means a sold artwork: %p', (sold_product_id, sold) => {
  expect(isSoldArtwork({ sold_product_id })).toBe(sold);
});

// The emoji counts as one character, so `<br>🎨` gives five stars.
test('a masked text keeps its words apart', () => {
  expect(masked('Hi <br>🎨 me')).toBe('** ***** **');
});
