/*
 * Checks which leads a seller's tier opens, by running order and job rows through `leadOfOrder`
 * and `leadOfJob` and handing the result to `isLeadAccessible`. The builders fill in required
 * fields, so a row names just what it is about. The leads are built while the table is, before a
 * test runs.
 */
import type { Job, OrderDetails, SubscriptionPackage } from '@/core/records';

import { isLeadAccessible, leadOfJob, leadOfOrder } from './tiers';

const order = (fields: Partial<OrderDetails>): OrderDetails => ({
  order_id: 1,
  user_id: 1,
  order_status: 1,
  created_date: '2024-05-01 10:00:00',
  ...fields,
});
const job = (fields: Partial<Job>): Job => ({ id: 1, user_id: 1, ...fields });
const high = { membership_customer_type: 'high' };

const packages: SubscriptionPackage[] = [3, 4].map((subscription_role_id) => ({
  id: subscription_role_id,
  package_name: '',
  subscription_role_id,
  USD_accessibility_range_mural: 5000,
  USD_accessibility_range_non_mural: 1000,
}));

// AUD counts as a limited currency, but the packages hold no AUD field, so the limit is Infinity
// and 99999 passes. JPY falls back to the USD limit, which 1001 exceeds.
test.each<[string, number | null, ReturnType<typeof leadOfOrder>, boolean]>([
  ['at the limit', 3, leadOfOrder(order({ budget: 1000 })), true],
  ['above it', 3, leadOfOrder(order({ budget: 1001 })), false],
  ["the job's figures", 3, leadOfOrder(order({ budget: 1, job_budget: 5001, job_category_id: 1 })), false],
  ['a job without any', 3, leadOfOrder(order({ budget: 1001, job_budget: '0.00' })), false],
  ['a currency without limits', 3, leadOfOrder(order({ budget: 99999, currency: 'AUD' })), true],
  ['a currency that is none of ours', 3, leadOfOrder(order({ budget: 1001, currency: 'JPY' })), false],
  ['no budget', 3, leadOfOrder(order({})), true],
  ['a client of great value', 3, leadOfOrder(order(high)), false],
  ['green, an order', 4, leadOfOrder(order({ ...high, budget: 99999 })), true],
  ['green, a job', 4, leadOfJob(job({ budget: 1001 })), false],
  ['tier 2', 2, leadOfJob(job({ ...high, budget: 99999 })), true],
])('within the package: %s', (_, tier, lead, accessible) => {
  expect(isLeadAccessible(tier, packages, lead)).toBe(accessible);
});

// With no entry for tier 3 the limit is 0, so even a budget of 1 is above it.
test('without packages nothing is covered', () => {
  expect(isLeadAccessible(3, [], leadOfOrder(order({ budget: 1 })))).toBe(false);
});
