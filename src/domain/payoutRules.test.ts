/*
 * Runs both payout rules over tables of rows. The first table lays its changes over one British
 * seller, so a row shows what a single changed field does.
 */
import type { SellerDetails } from '@/core/records';

import { isPaidSlowly, isRestricted } from './payoutRules';

/**
 * Connected after staging's day, 2022-12-20, but one second before production's, 2022-12-29:
 * unchanged, it is slow in production only.
 */
const british: SellerDetails = {
  seller_id: 1,
  is_stripe_visible: 1,
  is_visible: 1,
  stripe_account_id: 'acct',
  country_name: 'United KINGDOM',
  stripe_connect_date: '2022-12-28 23:59:59',
};

test.each<[Partial<SellerDetails>, boolean, boolean]>([
  [{}, true, false],
  [{ stripe_connect_date: '2022-12-19 12:00:00' }, true, true],
  [{ stripe_connect_date: '2022-12-29 00:00:00' }, false, false],
  [{ stripe_connect_date: null }, false, false],
  [{ stripe_connect_date: '0000-00-00 00:00:00' }, false, false],
  [{ stripe_account_id: null }, false, false],
  [{ country_name: 'Ireland' }, false, false],
  [{ is_visible: 0 }, false, false],
  [{ is_stripe_visible: 0 }, false, false],
])('with %j an account pays slowly: %s, on staging: %s', (changes, production, staging) => {
  const seller = { ...british, ...changes };
  expect([isPaidSlowly(seller, false), isPaidSlowly(seller, true)]).toEqual([production, staging]);
});

// Case doesn't matter and a part of the status is enough. A missing status is read as "undefined",
// which doesn't contain "restricted".
test.each([
  [{ action_needed: true, stripe_status: 'Restricted_soon' }, true],
  [{ action_needed: true, stripe_status: 'enabled' }, false],
  [{ action_needed: false, stripe_status: 'restricted' }, false],
  [{ action_needed: true }, false],
])('%j is restricted: %s', (account, expected) => {
  expect(isRestricted(account)).toBe(expected);
});
