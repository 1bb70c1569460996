import type { BuyArtSale, OrderDetails } from '@/core/records';

import { awaitsShipping } from './rules';

const record: OrderDetails = { order_id: 1, user_id: 1, order_status: 2 };

const sale: BuyArtSale = { id: 1, shipped_date: null, order_accept_date: null, order_reject_date: null };
const sold = { sold_product_id: 3 };
const canvas = { category_id: 40, tracking_details: null };

test.each<[string, Partial<OrderDetails>, BuyArtSale | undefined, boolean, boolean]>([
  ['a paid canvas', canvas, undefined, true, true],
  ['an unpaid canvas', canvas, undefined, false, false],
  ['a canvas on its way', { ...canvas, tracking_details: '{}' }, undefined, true, false],
  ['a paid mural', { ...canvas, category_id: 1 }, undefined, true, false],
  ['a sold artwork', sold, sale, false, true],
  ['a shipped artwork', sold, { ...sale, shipped_date: '2024-01-01 10:00:00' }, false, false],
  ['through the partner, not accepted', { ...sold, is_wc_order: 1 }, sale, false, false],
  [
    'through the partner',
    { ...sold, is_wc_order: 1 },
    { ...sale, order_accept_date: '2024-01-01 10:00:00' },
    false,
    true,
  ],
])('shipping is asked for: %s', (_, order, its, isPaid, asked) => {
  expect(awaitsShipping({ ...record, ...order }, its, isPaid)).toBe(asked);
});
