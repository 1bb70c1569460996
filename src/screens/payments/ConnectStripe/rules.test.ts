/*
 * Pins down how three fields of the record map to the state of the account.
 */
import type { SellerDetails } from '@/core/records';

import { stateOf } from './rules';

test.each<[unknown, unknown, unknown, string]>([
  [null, null, null, 'connect'],
  ['a', null, 'pending', 'update-reauth'],
  ['a', 0, 'pending', 'update-reauth'],
  ['a', 0, '', 'update-pending'],
  ['a', 1, 'pending', 'update-pending'],
  ['a', 0, 'completed', 'update-complete'],
  [null, 0, null, ''],
  ['a', '1', 'completed', ''],
])('account %p, submitted %p, status %p: %s', (account, submitted, status, state) => {
  // The cast lets in values that the record shouldn't hold: a submitted "1" as text fails the
  // strict comparison with 1 and gives the empty state, even though the status is "completed".
  const record = { stripe_account_id: account, stripe_details_submitted: submitted, stripe_status: status };
  expect(stateOf(record as SellerDetails)).toBe(state);
});

test('without a record there is nothing to offer', () => expect(stateOf(undefined)).toBe(''));
