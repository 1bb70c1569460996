import type { OrderDetails } from '@/core/records';

import { isMural, levelOf, picturesOf } from '../OrderCompleteModal/rules';

import { clientReviewIn, mayAskForReview, reviewTitle } from './rules';

test('a client may be reminded of the review a whole week after the job was completed', () => {
  const may = (status_updated_on: unknown) =>
    mayAskForReview({ status_updated_on } as OrderDetails, new Date(2026, 2, 10, 12));
  expect([may('2026-03-03 12:00:00'), may('2026-03-03 12:00:01'), may(null), may(0)]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('the review of this order comes before the latest one of another', () => {
  const review = (id: number, order_id: number | null) => ({ id, order_id });
  const buyerReviews = [review(1, 57), review(2, 60), review(3, null)];
  expect(clientReviewIn({ buyerReviews }, 57)?.id).toBe(1);
  expect(clientReviewIn({ buyerReviews }, 58)?.id).toBe(3);
  expect(clientReviewIn({}, 58)).toBeUndefined();
});

test.each([
  ['anna', ' smith ', "Anna S's Review"],
  ['', '', "Client's Review"],
])('"%s" and "%s" make %s', (first, last, title) => expect(reviewTitle(first, last)).toBe(title));

test('only still pictures are offered for the portfolio', () => {
  const links = ['a.JPG', 'b.gif', 'c.pdf', 'd.jfif', 'e.mp4'].map((name) => `https://files.test/${name}`);
  expect(picturesOf(links)).toEqual([links[0], links[3]]);
});

test.each([
  ['Mural/Graffiti', true],
  ['Mural / Graffiti', true],
  ['OTHER', true],
  ['Mural Art', false],
  [null, false],
])('%s asks for pictures from before: %s', (category_name, asks) =>
  expect(isMural({ category_name } as OrderDetails)).toBe(asks),
);

test('the higher of two new levels counts, and only one that is meant', () => {
  expect(levelOf({ top_artist_level: true, pro_level: true })).toBe('gold');
  expect(levelOf({ top_artist_level: 'true', pro_level: true })).toBe('silver');
  expect(levelOf({ pro_level: 'true' })).toBeUndefined();
});
