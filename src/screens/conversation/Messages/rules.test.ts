/*
 * Checks when the seller is asked to ship. A canvas order depends on its payments and tracking
 * details, a sold artwork on its sale record, and an offer paid only in part rules out both.
 */
import type { BuyArtSale, Offer, OrderDetails } from '@/core/records';

import { awaitsShipping } from './rules';

const record: OrderDetails = { order_id: 1, user_id: 1, order_status: 2 };

/**
 * A sale that is open in each respect: not shipped, not accepted and not rejected. The cases fill
 * in one field at a time.
 */
const sale: BuyArtSale = { id: 1, shipped_date: null, order_accept_date: null, order_reject_date: null };
const sold = { sold_product_id: 3 };
/**
 * The payments are a JSON string inside the offer. Of a total of 500, `paid(500)` settles
 * everything and `paid(200)` leaves 300 open.
 */
const paid = (amount: number): Offer => ({ total: 500, buyer_payment_list: JSON.stringify([{ amount }]) });
const canvas = { category_id: 40, tracking_details: null };

// Without a sale the canvas rule applies, which needs at least one paid offer. With a sold product
// and its sale the list may be empty, as the sale itself is enough; through the partner it must
// also have been accepted.
test.each<[string, Partial<OrderDetails>, BuyArtSale | undefined, Offer[], boolean]>([
  ['a paid canvas', canvas, undefined, [paid(500)], true],
  ['a canvas that is paid in part', canvas, undefined, [paid(500), paid(200)], false],
  ['an unpaid canvas', canvas, undefined, [], false],
  ['a canvas on its way', { ...canvas, tracking_details: '{}' }, undefined, [paid(500)], false],
  ['a paid mural', { ...canvas, category_id: 1 }, undefined, [paid(500)], false],
  ['a sold artwork', sold, sale, [], true],
  ['a shipped artwork', sold, { ...sale, shipped_date: '2024-01-01 10:00:00' }, [], false],
  ['a sold artwork whose frame is paid in part', sold, sale, [paid(200)], false],
  ['a cancelled sale', sold, { ...sale, status: 'Cancelled' }, [], false],
  ['through the partner, not accepted', { ...sold, is_wc_order: 1 }, sale, [], false],
  [
    'through the partner, rejected',
    { ...sold, is_wc_order: 1 },
    { ...sale, order_reject_date: '2024-01-01 10:00:00' },
    [],
    false,
  ],
  [
    'through the partner',
    { ...sold, is_wc_order: 1 },
    { ...sale, order_accept_date: '2024-01-01 10:00:00' },
    [],
    true,
  ],
])('shipping is asked for: %s', (_, order, its, isPaid, asked) => {
  expect(awaitsShipping({ ...record, ...order }, its, isPaid)).toBe(asked);
});
