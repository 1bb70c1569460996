import type { Job, OrderDetails, SellerDetails } from '@/core/records';

import { jobNeedsCard, orderNeedsCard } from './cardOnFile';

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
