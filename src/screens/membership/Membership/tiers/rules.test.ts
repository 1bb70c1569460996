/*
 * Checks the tier rules against made-up sellers and a fixed list of packages: the tier's name, the
 * cards shown, what may be tracked or activated, and which benefits remain. The helpers fill in
 * the required fields, so a case states only the facts it is about.
 */
import type { SellerDetails, SubscriptionPackage } from '@/core/records';

import { benefitsFor, cardsFor, currentTier, mayActivate, mayTrack } from './rules';

const offer = (subscription_role_id: number | null, package_name: string): SubscriptionPackage => ({
  id: 1,
  package_name,
  subscription_role_id,
});
const green = offer(4, 'Green');
/**
 * "Old" has role 2, for which the table has no tier, so it must never appear among the cards. The
 * rest must keep this order.
 */
const packages = [green, offer(2, 'Old'), offer(3, 'Gold (PAYG)'), offer(1, 'Silver'), offer(null, 'Gold')];

const artist = (facts: Partial<SellerDetails>): SellerDetails => ({ seller_id: 1, ...facts });

// Columns: label, facts, expected name, expected cards, whether Green may be activated. Silver
// without a role name expects an empty string, not undefined, because the seller does have a tier.
// The last row shows that being a top artist alone bars Green, though there is no tier to name.
test.each<[string, Partial<SellerDetails>, string | undefined, string, boolean]>([
  ['no tier', { subscription_role: null }, undefined, 'Green Silver Gold', true],
  ['tier 2', { subscription_role: 2, subscription_role_name: 'Old' }, 'Old', 'Green Silver Gold', true],
  [
    'pay as you go',
    { subscription_role: 3, subscription_role_name: 'PAYG' },
    'PAYG',
    'Green Gold (PAYG) Silver Gold',
    true,
  ],
  [
    'Green',
    { subscription_role: 4, subscription_role_name: 'Green membership' },
    'Green membership',
    'Green Silver Gold',
    false,
  ],
  ['Silver', { subscription_role: 1, subscription_role_name: null }, '', 'Green Silver Gold', false],
  ['Gold', { subscription_role: 1, super_artist: 1 }, 'Gold Membership', 'Green Silver Gold', false],
  [
    'a top artist without a tier',
    { subscription_role: null, super_artist: 1 },
    undefined,
    'Green Silver Gold',
    false,
  ],
])('%s: the name, the cards, and whether Green may be activated', (_, facts, name, cards, may) => {
  const seller = artist(facts);
  expect(currentTier(seller)).toBe(name);
  const shown = cardsFor(seller, packages).map(({ offered }) => offered.package_name);
  expect(shown.join(' ')).toBe(cards);
  expect(mayActivate(seller, green)).toBe(may);
});

test('an assigned tier leaves nothing to track or to activate', () => {
  const tracked = (facts: Partial<SellerDetails>) =>
    packages.filter((each) => mayTrack(artist(facts), each)).map(({ package_name }) => package_name);
  // With no facts at all, the roles 1 and null can be tracked; Green, pay as you go and the
  // unknown role can't.
  expect(tracked({})).toEqual(['Silver', 'Gold']);
  expect(tracked({ force_subscription_assign: 1 })).toEqual([]);
  expect(mayActivate(artist({ force_subscription_assign: 1 }), green)).toBe(false);
});

// With murals among the categories both lines stay; otherwise the off-platform one drops out and
// "No fee" remains.
test.each([
  ['1,32', 2],
  ['11', 1],
  [undefined, 1],
])('the categories %s bring %i of the benefits', (service_id, count) =>
  expect(benefitsFor(artist({ service_id }), ['Off-platform limit counter - 1', 'No fee'])).toHaveLength(
    count,
  ),
);
