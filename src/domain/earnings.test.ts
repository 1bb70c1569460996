import { convertCurrency } from '@/core/helpers';

import { earningsOf } from './earnings';
import { amountText } from './money';

jest.mock('@/core/helpers', () => ({
  ...jest.requireActual('@/core/helpers'),
  convertCurrency: jest.fn(async (amount: number, from: string, to: string) =>
    from === to ? amount : to === 'AUD' ? amount * 1.5 : NaN,
  ),
}));

const payment = (amount: number, currency = 'AUD', is_seller_gst_register = 0) => ({
  order_id: 1,
  amount,
  currency,
  is_seller_gst_register,
});

test.each([
  ['none', 2, [], '0.00'],
  ['GST of a registered seller in Australia', 2, [payment(1100, 'AUD', 1), payment(200)], '1200.00'],
  ['elsewhere it counts', 1, [payment(110, 'AUD', 1)], '110.00'],
  ['another currency', 2, [payment(100, 'USD'), payment(110, 'USD', 1)], '300.00'],
])('earnings: %s', async (_, country_id, payments, sum) => {
  expect(amountText(await earningsOf(payments, { currency: 'AUD', country_id }))).toBe(sum);
});

test('nobody knows the total while a payment can’t be converted', async () => {
  jest.mocked(convertCurrency).mockRejectedValueOnce(new Error('No rate'));
  const payments = [payment(70, 'XYZ'), payment(70)];
  await expect(earningsOf(payments, { currency: 'AUD', country_id: 2 })).rejects.toThrow('No rate');
});
