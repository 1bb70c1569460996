/*
 * Runs `hasShortcuts` through a table in which each row names its case and overrides a base order
 * with a budget of 1000.
 */
import type { OrderDetails, SellerDetails } from '@/core/records';

import { hasShortcuts } from './rules';

// The two booleans are the suspension and the expected answer. With cards asked for, an empty
// customer id still passes at a budget of 999, and a null one fails at 1000.
test.each<[string, Partial<OrderDetails>, Partial<SellerDetails>, boolean, boolean]>([
  ['an order in work', {}, {}, false, true],
  ['an archived order', { is_archive: 1 }, {}, false, false],
  ['an order outside the membership', {}, {}, true, false],
  ['a missing card', {}, { credit_card: 1, credit_card_customer_id: null }, false, false],
  ['a smaller budget', { job_budget: 999 }, { credit_card: 1, credit_card_customer_id: '' }, false, true],
  ['a record that says nothing of cards', {}, { credit_card: 1 }, false, true],
])('%s', (_, order, seller, suspended, shown) =>
  expect(
    hasShortcuts({ job_budget: 1000, ...order } as OrderDetails, seller as SellerDetails, suspended),
  ).toBe(shown),
);
