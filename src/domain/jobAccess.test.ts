import type { Job, SellerDetails, SubscriptionPackage } from '@/core/records';

import { checkIfSellerStateIdPresentInJobId, checkJobMembershipBlockStatus } from './jobAccess';

const packages: SubscriptionPackage[] = [3, 4].map((subscription_role_id) => ({
  id: subscription_role_id,
  package_name: '',
  subscription_role_id,
  USD_accessibility_range_mural: 5000,
  USD_accessibility_range_non_mural: 1000,
  AUD_accessibility_range_mural: 8000,
  AUD_accessibility_range_non_mural: null,
}));

const open = 'open';
const masked = 'masked';
const blurred = 'blurred';

const accessOf = (tier: unknown, job: Partial<Job>, offered = packages) => {
  const unanswered = { id: 1, user_id: 1, orders: null, currency: 'USD', category_id: 1, ...job };
  const seller = { seller_id: 1, subscription_role: tier } as SellerDetails;
  const result = checkJobMembershipBlockStatus([seller], offered, unanswered);
  return result.subscriptionBlock ? (result.subscriptionBlockBlur ? blurred : masked) : open;
};

test.each<[string, unknown, Partial<Job>, string]>([
  ['green, at the limit', 4, { budget: 5000 }, open],
  ['green, above the limit', 4, { budget: 5001 }, blurred],
  ['green, another category has its own limit', 4, { budget: 1001, category_id: 32 }, blurred],
  ['green, a budget sent as text', 4, { budget: '900', category_id: 32 }, open],
  ["green, the job's own currency", 4, { budget: 8000, currency: 'AUD' }, open],
  ['green, an empty limit is none at all', 4, { budget: 1, currency: 'AUD', category_id: 32 }, blurred],
  ['green, a currency without limits', 4, { budget: 5001, currency: 'JPY' }, blurred],
  ['pay as you go, within the limit', 3, { budget: 10 }, masked],
  ['pay as you go, above the limit', 3, { budget: 5001 }, blurred],
  ['pay as you go, bought', 3, { budget: 5001, purchased: 'true' }, open],
  ['pay as you go, "bought" in another form', 3, { budget: 10, purchased: true as never }, masked],
  [
    'a reserved client, even when bought',
    3,
    { membership_customer_type: 'high', purchased: 'true' },
    blurred,
  ],
  ['tier 2, a reserved client', 2, { membership_customer_type: 'high' }, blurred],
  ['tier 2, any other client', 2, { budget: 99999 }, open],
  ['tier 6, a reserved client', 6, { membership_customer_type: 'high' }, open],
  ['silver', 1, { budget: 99999, membership_customer_type: 'high' }, open],
  ['no tier', null, { budget: 99999 }, open],
  ['a tier sent as text', '3', { budget: 99999 }, open],
  ['answered', 3, { orders: 7 }, open],
  ['answered, not said', 3, { orders: undefined }, open],
  ['not answered', 3, { orders: null, budget: 1 }, masked],
  ['paused', 3, { status: 'auto-pause' }, open],
  ['referred', 3, { is_referral: 1 }, open],
])('%s', (_, tier, job, expected) => {
  expect(accessOf(tier, job)).toBe(expected);
});

test('a tier without a package covers no budget, a package without limits covers all', () => {
  expect(accessOf(4, { budget: 1 }, [])).toBe(blurred);
  expect(accessOf(4, { budget: 99999 }, [{ id: 1, package_name: '', subscription_role_id: 4 }])).toBe(open);
});

test.each<[number | null, Partial<Job>, boolean]>([
  [4, { is_national_job: 1, state_id: '1,4,9' }, true],
  [4, { is_national_job: 1, state_id: '14,40' }, false],
  [4, { is_national_job: 0, state_id: '4' }, false],
  [4, { is_national_job: 1, state_id: null }, false],
  [null, { is_national_job: 1, state_id: '4' }, false],
])('state %s and %j', (state, job, expected) => {
  expect(checkIfSellerStateIdPresentInJobId(state, job as Job)).toBe(expected);
});
