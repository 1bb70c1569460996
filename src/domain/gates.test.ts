import type { Job, OrderDetails, SellerDetails, SubscriptionPackage } from '@/core/records';
import { actions, getState, initialState } from '@/core/store';

import { jobNeedsCard, orderNeedsCard } from './cardOnFile';
import { isOutsideMembership, mustSignAgreement } from './orderAccess';
import { checkPayoutAccount, isPayoutAccountReady, statusOf } from './payoutAccount';
import { isLeadAccessible, leadOfJob, leadOfOrder } from './tiers';

jest.mock('@/core/session', () => ({ sessionNumber: () => 1 }));
jest.mock('@/core/analytics', () => ({ MixPanelTrack: { stripe: jest.fn() } }));
jest.mock('@/core/api', () => ({
  ...jest.requireActual('@/core/api/outcome'),
  ApiCall: {
    retrieveStripeAccount: () => new Promise((answer) => mockAnswers.push(answer)),
    updateSellerDetails: jest.fn(),
  },
}));
jest.mock('@/core/helpers', () => ({
  convertCurrency: async (budget: number, from: string, to: string) => {
    if (from === 'XYZ') throw new Error('No rate');
    if (!from || from === to) return budget;
    return to === 'AUD' ? budget * 2 : budget / 2;
  },
}));

const mockAnswers: ((reply: object) => void)[] = [];

const seller = (fields: Partial<SellerDetails>) => ({ seller_id: 1, ...fields }) as SellerDetails;
const order = (fields: Partial<OrderDetails>): OrderDetails => ({
  order_id: 1,
  user_id: 1,
  order_status: 1,
  created_date: '2024-05-01 10:00:00',
  ...fields,
});
const job = (fields: Partial<Job>): Job => ({ id: 1, user_id: 1, ...fields });

test.each<[string, Partial<SellerDetails>, Partial<OrderDetails>, boolean]>([
  ['below the limit', { credit_card: 1 }, { job_budget: 999.99 }, false],
  ['at the limit', { credit_card: 1 }, { job_budget: 1000 }, true],
  ['as text', { credit_card: 1, credit_card_customer_id: '' }, { job_budget: '1000' }, true],
  ['without a job', { credit_card: 1 }, { budget: 5000 }, false],
  ['with a card', { credit_card: 1, credit_card_customer_id: 'c' }, { job_budget: 1000 }, false],
  ['not asked for one', { credit_card: 0 }, { job_budget: 1000 }, false],
])('card for an order: %s', (_, who, what, needed) => {
  expect(orderNeedsCard(seller(who), order(what))).toBe(needed);
});

test('a job can ask for a card, but not of sellers whose own terms say when they need one', () => {
  const asking = job({ budget: 999, credit_card: 1 });
  expect(jobNeedsCard(seller({ credit_card: 0 }), asking)).toBe(true);
  expect(jobNeedsCard(seller({ credit_card_customer_id: 'c' }), asking)).toBe(false);
  expect(jobNeedsCard(seller({ credit_card: 1 }), asking)).toBe(false);
  expect(jobNeedsCard(seller({ credit_card: 1 }), { ...asking, budget: 1000 })).toBe(true);
});

const high = { membership_customer_type: 'high' };

test.each<[string, number | null, Partial<OrderDetails>, boolean]>([
  ['pay as you go', 3, {}, true],
  ['pay as you go, bought', 3, { purchased: 'true' }, false],
  ['pay as you go, opened', 3, { is_accessible: 1 }, false],
  ['pay as you go, a sold artwork', 3, { sold_product_id: 4 }, false],
  ['pay as you go, an older order', 3, { created_date: '2022-08-22 23:59:59' }, false],
  ['green', 4, {}, false],
  ['green, a client of great value', 4, high, true],
  ['tier 2, a client of great value', 2, high, true],
  ['tier 6, a client of great value', 6, high, false],
  ['silver, a client of great value', 1, high, false],
  ['no tier', null, high, false],
])('membership: %s', (_, subscription_role, what, outside) => {
  const who = seller({ subscription_role });
  expect(isOutsideMembership(who, order(what), { paid: false })).toBe(outside);
  expect(isOutsideMembership(who, order(what), { paid: true })).toBe(false);
  expect(isOutsideMembership(who, order(what), { paid: false, dummyOrder: true })).toBe(false);
});

const packages: SubscriptionPackage[] = [3, 4].map((subscription_role_id) => ({
  id: subscription_role_id,
  package_name: '',
  subscription_role_id,
  USD_accessibility_range_mural: 5000,
  USD_accessibility_range_non_mural: 1000,
}));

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

test('without packages nothing is covered', () => {
  expect(isLeadAccessible(3, [], leadOfOrder(order({ budget: 1 })))).toBe(false);
});

const signer: Partial<SellerDetails> = { subscription_role: 4, activate_date: '2024-02-01 00:00:00' };

test.each<[string, Partial<SellerDetails>, Partial<OrderDetails>, boolean]>([
  ['exactly 3000', {}, { job_budget: 3000, job_currency: 'AUD' }, true],
  ['below', {}, { job_budget: '2999.99', job_currency: 'AUD' }, false],
  ['converted', {}, { job_budget: 1500, job_currency: 'USD' }, true],
  ['no budget, and no rate', {}, { job_budget: '0.00', job_currency: 'XYZ' }, false],
  ['signed', { new_platform_agreement: 1 }, { job_budget: 3000 }, false],
  ['an older seller', { activate_date: '2023-12-30 00:00:00' }, { job_budget: 3000 }, false],
  ['never activated', { activate_date: '0000-00-00 00:00:00' }, { job_budget: 3000 }, false],
  ['another tier', { subscription_role: 3 }, { job_budget: 3000 }, false],
  ['through the partner', {}, { job_budget: 3000, is_wc_order: 1 }, false],
])('platform agreement: %s', async (_, who, what, needed) => {
  expect(await mustSignAgreement(seller({ ...signer, ...who }), order(what))).toBe(needed);
});

test('without a rate nobody can tell whether the agreement is needed', async () => {
  const foreign = order({ job_budget: 3500, job_currency: 'XYZ' });
  await expect(mustSignAgreement(seller(signer), foreign)).rejects.toThrow('No rate');
});

const connected: Partial<SellerDetails> = { stripe_account_id: 'a', is_stripe_visible: 1, stripe_status: '' };

test.each<[string, Partial<SellerDetails>, boolean]>([
  ['begun', connected, false],
  ['none yet', { ...connected, stripe_account_id: null }, true],
  ['not for this seller', { ...connected, is_stripe_visible: 0 }, true],
  ['complete', { ...connected, stripe_status: 'completed' }, true],
])('a payout account found incomplete: %s', (_, who, ready) => {
  const list = { ...initialState, sellerDetails: [seller(who)], isStripeAccountCompleted: false };
  expect(isPayoutAccountReady(list)).toBe(ready);
});

test('an account is complete when money can go in and out', () => {
  const account = { charges_enabled: true, details_submitted: true, payouts_enabled: true };
  expect(statusOf(account)).toBe('completed');
  expect(statusOf({ ...account, payouts_enabled: false })).toBe('pending');
  expect(statusOf('')).toBe('pending');
});

test('a payout account that was found complete is not undone by an older answer, nor by none', async () => {
  actions.doSeller([seller(connected)]);
  const checks = [checkPayoutAccount('/orders-inquiries'), checkPayoutAccount('/orders-inquiries')];
  const answer = (which: number, works: boolean) => {
    const result = { charges_enabled: works, details_submitted: true, payouts_enabled: works };
    mockAnswers[which]({ status: 200, data: { success: true, result } });
    return checks[which];
  };
  actions.setStripeAccountCompleted(false);
  await answer(1, true);
  await answer(0, false);
  expect(isPayoutAccountReady(getState())).toBe(true);

  // A gateway that can't reach the server knows nothing of the account.
  const check = checkPayoutAccount('/orders-inquiries');
  mockAnswers[2]({ status: 502, data: 'Bad gateway' });
  await check;
  expect(isPayoutAccountReady(getState())).toBe(true);
});
