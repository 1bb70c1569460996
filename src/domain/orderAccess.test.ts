/*
 * Checks two gates in front of an order: whether it lies outside the seller's membership, and
 * whether the seller must first sign the platform agreement. The second is asynchronous because it
 * converts the budget. Rows name only what differs from a base seller and order, so a failing row
 * points at one rule.
 */
import type { OrderDetails, SellerDetails } from '@/core/records';

import { isOutsideMembership, mustSignAgreement } from './orderAccess';

// Jest lifts this above the imports, so `mustSignAgreement` converts at these fixed rates.
jest.mock('@/core/helpers', () => ({
  convertCurrency: async (budget: number, from: string, to: string) => {
    if (from === 'XYZ') throw new Error('No rate');
    // Rows that give no currency keep their budget as it is, so 3000 counts as 3000 AUD.
    if (!from || from === to) return budget;
    return to === 'AUD' ? budget * 2 : budget / 2;
  },
}));

const seller = (fields: Partial<SellerDetails>) => ({ seller_id: 1, ...fields }) as SellerDetails;
/**
 * The default date lies after the first offers; an older one would put every order inside the
 * membership. `fields` comes last so that a row can replace it.
 */
const order = (fields: Partial<OrderDetails>): OrderDetails => ({
  order_id: 1,
  user_id: 1,
  order_status: 1,
  created_date: '2024-05-01 10:00:00',
  ...fields,
});

const high = { membership_customer_type: 'high' };

// Role 3 is outside by itself, and each of the next rows adds one thing that lets the order in.
// Roles 2 and 4 are outside only for clients marked "high".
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
  // The expected value holds for an unpaid, real order; a payment or the sample order lifts the
  // limit for every row.
  const who = seller({ subscription_role });
  expect(isOutsideMembership(who, order(what), { paid: false })).toBe(outside);
  expect(isOutsideMembership(who, order(what), { paid: true })).toBe(false);
  expect(isOutsideMembership(who, order(what), { paid: false, dummyOrder: true })).toBe(false);
});

/**
 * Meets every condition on the seller's side, so that each row below can break a single one.
 */
const signer: Partial<SellerDetails> = { subscription_role: 4, activate_date: '2024-02-01 00:00:00' };

// The limit is inclusive: 1500 USD doubles to exactly 3000 and counts. A budget of "0.00" returns
// before the conversion, so the missing rate for XYZ does no harm.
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

// The failure has to reach the caller: answering false would let the seller start without signing.
test('without a rate nobody can tell whether the agreement is needed', async () => {
  const foreign = order({ job_budget: 3500, job_currency: 'XYZ' });
  await expect(mustSignAgreement(seller(signer), foreign)).rejects.toThrow('No rate');
});
