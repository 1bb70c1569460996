/*
 * Pins down who gets the pages on how to sell and who manages a membership, above all where a
 * field is missing, null or text.
 */
import type { SellerDetails } from '@/core/records';

import { learnsToSell, managesMembership } from './rules';

const seller = (fields: object) => ({ seller_id: 7, ...fields }) as SellerDetails;

// A role that is missing counts as unknown and gives false, but null counts as a role that isn't
// rejected.
test.each([
  ['no seller yet', undefined, false],
  ['no role in the record', seller({}), false],
  ['a rejected artist', seller({ seller_role: 1 }), false],
  ['a rejected artist, as text', seller({ seller_role: '1' }), false],
  ['a role that is empty', seller({ seller_role: null }), true],
  ['an accepted artist', seller({ seller_role: 2 }), true],
])('pages on how to sell: %s', (_, record, expected) => {
  expect(learnsToSell(record)).toBe(expected);
});

// Tier 0 is a tier, null is none, and is_visible must be the number 1.
test.each([
  ['no seller yet', undefined, false],
  ['tier 0', seller({ subscription_role: 0, is_visible: 1 }), true],
  ['no tier', seller({ subscription_role: null, is_visible: 1 }), false],
  ['a profile that is not live', seller({ subscription_role: 4, is_visible: 0 }), false],
  ['a flag that came as text', seller({ subscription_role: 4, is_visible: '1' }), false],
])('manages a membership: %s', (_, record, expected) => {
  expect(managesMembership(record)).toBe(expected);
});
