/*
 * Tests how answers about a seller's payout account change the flags for orders and jobs in the
 * store, and when those flags hold the seller back. Requests stay open until a test calls their
 * resolver in `mockAnswers`, so answers can arrive in any order. The store and that list are
 * shared and never emptied: later tests take the newest resolvers from the end.
 */
import type { SellerDetails } from '@/core/records';
import { actions, getState, initialState } from '@/core/store';

import { checkPayoutAccount, isPayoutAccountReady, statusOf } from './payoutAccount';

jest.mock('@/core/session', () => ({ sessionNumber: () => 1 }));
jest.mock('@/core/analytics', () => ({ MixPanelTrack: { stripe: jest.fn() } }));
jest.mock('@/core/api', () => ({
  ...jest.requireActual('@/core/api/outcome'),
  ApiCall: {
    retrieveStripeAccount: () => new Promise((answer) => mockAnswers.push(answer)),
    updateSellerDetails: jest.fn(),
  },
}));

/**
 * Jest lets a lifted mock factory use an outside variable only if its name starts with "mock". It
 * is read when a request is made, by which time it has been set.
 */
const mockAnswers: ((reply: object) => void)[] = [];

const seller = (fields: Partial<SellerDetails>) => ({ seller_id: 1, ...fields }) as SellerDetails;

/**
 * With these fields the flag in the store decides. Each later row changes one of them, and the
 * seller counts as ready although the flag is false.
 */
const connected: Partial<SellerDetails> = { stripe_account_id: 'a', is_stripe_visible: 1, stripe_status: '' };

test.each<[string, Partial<SellerDetails>, boolean]>([
  ['begun', connected, false],
  ['none yet', { ...connected, stripe_account_id: null }, true],
  ['not for this seller', { ...connected, is_stripe_visible: 0 }, true],
  ['complete', { ...connected, stripe_status: 'completed' }, true],
])('a payout account found incomplete: %s', (_, who, ready) => {
  const list = { ...initialState, sellerDetails: [seller(who)], isStripeAccountCompleted: { jobs: false } };
  expect(isPayoutAccountReady('jobs')(list)).toBe(ready);
});

// An empty string is what a refused check brings as its `result`.
test('an account is complete when money can go in and out', () => {
  const account = { charges_enabled: true, details_submitted: true, payouts_enabled: true };
  expect(statusOf(account)).toBe('completed');
  expect(statusOf({ ...account, payouts_enabled: false })).toBe('pending');
  expect(statusOf('')).toBe('pending');
});

test('a payout account that was found complete is not undone by an older answer, nor by none', async () => {
  actions.doSeller([seller(connected)]);
  // Both requests are open before either is answered, so index 0 is the older one. The indexes
  // hold only while no earlier test sends a request.
  const checks = [checkPayoutAccount('OrderConversation'), checkPayoutAccount('OrderConversation')];
  const answer = (which: number, works: boolean) => {
    const result = { charges_enabled: works, details_submitted: true, payouts_enabled: works };
    mockAnswers[which]({ status: 200, data: { success: true, result } });
    return checks[which];
  };
  actions.setStripeAccountCompleted({ orders: false, jobs: false });
  // The newer answer comes first; the older one, saying the opposite, must then be ignored.
  await answer(1, true);
  await answer(0, false);
  expect(isPayoutAccountReady('orders')(getState())).toBe(true);

  // A gateway that can't reach the server knows nothing of the account, nor does a server that can't ask for it.
  for (const reply of [
    { status: 502, data: 'Bad gateway' },
    { status: 200, data: { success: false, message: 'Something went wrong' } },
  ]) {
    const check = checkPayoutAccount('OrderConversation');
    mockAnswers.at(-1)!(reply);
    await check;
    expect(isPayoutAccountReady('orders')(getState())).toBe(true);
  }
});

test('a refused check holds nobody back who is at a job, and others only where they asked', async () => {
  actions.doSeller([seller(connected)]);
  actions.setStripeAccountCompleted({ orders: true, jobs: true });
  // Unlike the failures in the test above, this one carries an empty `result`, and it can clear a
  // flag.
  const refusal = { status: 200, data: { success: false, result: '' } };
  // The seller has opened a job before the list had its answer.
  const checks = [checkPayoutAccount('OpenJob'), checkPayoutAccount('JobDetails')];
  // The check from `JobDetails` began last, so the refusal for `OpenJob` is outdated and clears
  // nothing.
  for (const answer of mockAnswers.slice(-2)) answer(refusal);
  await Promise.all(checks);
  expect(getState().isStripeAccountCompleted).toEqual({ orders: true, jobs: true });

  // The rows build on each other and can't be reordered: each starts from the flags that the one
  // before left. `OrderConversation` clears only orders, `OpenJob` only jobs, and `JobDetails`
  // neither.
  for (const [screen, orders, jobs] of [
    ['JobDetails', true, true],
    ['OrderConversation', false, true],
    ['OpenJob', false, false],
    ['JobDetails', false, false],
  ] as const) {
    const check = checkPayoutAccount(screen);
    mockAnswers.at(-1)!(refusal);
    await check;
    expect(getState().isStripeAccountCompleted).toEqual({ orders, jobs });
  }
});
