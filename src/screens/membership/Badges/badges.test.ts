/*
 * Checks who can be a new member, which status the badge of rising talents gets, and how many
 * badges are listed.
 */
import type { SellerDetails } from '@/core/records';

import { badgesFor, mayBeNewMember, statusOf } from './badges';

const artist = (facts: Partial<SellerDetails>): SellerDetails => ({ seller_id: 1, ...facts });

// The first two rows lie one second apart, on either side of the limit, and the limit itself
// counts as in. The third shows that the flag outweighs an early date.
test.each<[Partial<SellerDetails>, boolean]>([
  [{ created_date: '2023-07-26 00:00:00', new: 0 }, true],
  [{ created_date: '2023-07-25 23:59:59', new: 0 }, false],
  [{ created_date: '2020-01-01 00:00:00', new: 1 }, true],
  [{ created_date: null }, false],
])('%j can be a new member: %s', (facts, may) => expect(mayBeNewMember(artist(facts))).toBe(may));

test.each<[Partial<SellerDetails>, string]>([
  [{ rising_talent: 1, rising_talent_date: '2025-01-01' }, 'Earned'],
  [{ rising_talent: 0, rising_talent_date: '2025-01-01' }, 'Expired'],
  [{ rising_talent: 0, rising_talent_date: null }, 'Yet to Earn'],
  [{}, 'Yet to Earn'],
])('the badge of rising talents with %j: %s', (facts, status) =>
  expect(statusOf(artist(facts), 'rising_talent')).toBe(status),
);

// Two of the ten badges can be left out, the one for new members and the featured one.
test('what nobody can earn is left out', () => {
  expect(badgesFor(artist({ featured_artist: 0 }), false)).toHaveLength(8);
  expect(badgesFor(artist({ featured_artist: 1 }), true)).toHaveLength(10);
});
