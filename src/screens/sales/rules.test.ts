import type { BuyArtSale } from '@/core/records';

import {
  awaitsCompletion,
  buyer,
  deliveryOf,
  listed,
  numberOf,
  paymentNotice,
  priceOf,
  stepsOf,
} from './rules';

const sale: BuyArtSale = { id: 3, order_id: 57, first_name: ' Ana ', last_name: ' li ', status: 'Shipped' };

test('a sale goes by its order, and by itself without one', () => {
  const numbers = [57, null, undefined].map((order_id) => numberOf({ ...sale, order_id }));
  expect(numbers).toEqual([57, 3, 3]);
  expect(buyer(sale)).toBe('Ana L');
  expect(buyer({ ...sale, last_name: null })).toBe('Ana');
  expect(listed('oil , wood panel')).toBe('Oil, Wood panel');
});

test.each([
  [{ amount: 1400, currency: 'AUD', currency_sign: '$' }, '$ 1,400'],
  [{ amount: '1000.50', currency: 'AUD', currency_sign: '' }, 'AUD 1,000.50'],
  [{ amount: 1000.5, currency: 'AUD', currency_sign: null }, 'AUD 1,000.50'],
  [{ amount: 12 }, '12'],
  [{ amount: 0, currency: 'AUD' }, ''],
  [{ amount: '', currency: 'AUD' }, ''],
])('%j costs "%s"', (paid, price) => {
  expect(priceOf({ ...sale, ...paid })).toBe(price);
});

test('an address that nobody can read costs only the address', () => {
  const unreadable = { ...sale, shipping_address: '{"city":' };
  expect(deliveryOf(unreadable)).toBeUndefined();
  expect(stepsOf(unreadable).map(({ done }) => done)).toEqual([true, true, true]);

  const shipping_address = JSON.stringify({ city: 'Perth', state: 'WA', pincode: 6000, apartment: '' });
  expect(deliveryOf({ ...sale, shipping_address, message: 'Please knock.' })).toEqual({
    name: 'Ana li',
    lines: [
      ['City:', 'Perth'],
      ['Pin Code:', '6000'],
      ['Message:', 'Please knock.'],
    ],
  });
});

test.each([
  ['Order Delivered', [true, true, true]],
  ['Ready to Dispatch', [true, true, false]],
  ['cancelled', [true, false, false]],
  [null, [true, false, false]],
])('a sale that is "%s" has done the steps %j', (status, steps) => {
  expect(stepsOf({ ...sale, status }).map(({ done }) => done)).toEqual(steps);
});

test.each([
  ['Order Confirmed', /received a \$ 1,400 payment .* ship the artwork .* released to you\.$/],
  ['Shipped', /received a \$ 1,400 payment for this artwork purchase\. Once .* released to you\.$/],
  ['Cancelled', /^This sale was cancelled\. There is nothing to ship\.$/],
])('what the seller reads of a sale that is "%s"', (status, notice) => {
  expect(paymentNotice({ ...sale, status, amount: 1400, currency_sign: '$' })).toMatch(notice);
});

test('only a shipped sale with an open order asks to complete it', () => {
  const order = { order_id: 57, user_id: 1, order_status: 4 };
  expect(awaitsCompletion(sale, order)).toBe(true);
  expect(awaitsCompletion({ ...sale, status: 'Ready to Dispatch' }, order)).toBe(false);
  expect(awaitsCompletion(sale, { ...order, order_status: 7 })).toBe(false);
  expect(awaitsCompletion(sale, { ...order, order_status: 6 })).toBe(false);
});
