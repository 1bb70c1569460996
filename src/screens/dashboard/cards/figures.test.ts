import type { SellerDetails } from '@/core/records';

import { figures, reviewCount, type Facts } from './figures';

const seller = { seller_id: 1, currency_sign: '$', progress_meter: 85 } as SellerDetails;

const shown = (facts: Facts) =>
  Object.fromEntries(Object.entries(figures).map(([id, figure]) => [id, figure(facts)]));

test('the figures on the cards', () => {
  const facts: Facts = {
    seller,
    service: { artInfo: [{ total_image: 12 }], buy_art_count: [{ buy_art_count: 2 }] },
    counts: {
      newLeadsCount: 4,
      quotedCount: 3,
      wonCount: null,
      completedCount: 2,
      adminCompletedCount: 1,
    },
    rating: { avg_rating: 4.25, total_reviews: 6 },
    earnings: '1234.50',
    views: 0,
  };
  expect(shown(facts)).toEqual({
    AllActiveLeads: 7,
    Quoted: 3,
    Completed: 3,
    Sales: 2,
    Profile: 0,
    Transactions: '$ 1,234.50',
    Reviews: '4.3',
    Followers: 0,
    SavedArts: 0,
    Portfolio: 12,
    ProgressMeter: '85%',
  });
  expect(reviewCount(facts.rating)).toBe('Reviews 6');
});

test('what isn’t known is no 0', () => {
  expect(Object.values(shown({})).filter((figure) => figure !== undefined)).toEqual([]);
});

test.each([
  [null, 0],
  [{ avg_rating: null, total_reviews: null }, 0],
  [{ avg_rating: 5, total_reviews: 1 }, '5.0'],
  [{ avg_rating: 4.666, total_reviews: 3 }, '4.7'],
  [{ avg_rating: 4.35, total_reviews: 3 }, '4.4'],
])('a rating of %j', (rating, figure) => expect(figures.Reviews({ rating })).toBe(figure));
