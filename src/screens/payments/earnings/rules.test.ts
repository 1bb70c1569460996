import { amountsOf, shortName, wrongDates } from './rules';

const gst = { is_seller_gst_register: 1, tax: 10 };

test.each([
  ['with GST', { amount: 1100, currency: 'AUD', ...gst }, ['$ 1,000.00', '$  100.00', '10%']],
  ['to the cent', { amount: '33.33', currency: 'AUD', ...gst }, ['$ 30.30', '$  3.03', '10%']],
  ['without', { amount: 1234.5, currency: 'GBP', tax: 10, is_seller_gst_register: 0 }, ['£ 1,234.50']],
  ['in other dollars than the seller’s', { amount: 1530, currency: 'USD' }, ['USD 1,530.00']],
  ['without a sign of its own', { amount: 200, currency: 'EUR' }, ['EUR 200.00']],
])('a payment %s', (_, payment, shown) =>
  expect(Object.values(amountsOf({ order_id: 1, ...payment }, 'AUD'))).toEqual(shown),
);

test.each([
  ['Olivia  Van Dyke', 'Olivia V'],
  ['Olivia', 'Olivia'],
  [null, ''],
])('a client called %s', (name, short) => expect(shortName(name)).toBe(short));

test.each([
  ['', '2026-03-01', 'Please select date for filter'],
  ['2026-03-01', '2026-03-01', 'Start and End Date cannot be same'],
  ['2026-03-02', '2026-03-01', 'Start Date cannot be greater than End Date'],
  ['2026-03-01', '2026-03-31', undefined],
])('from "%s" to "%s"', (start, end, reason) => expect(wrongDates({ start, end })).toBe(reason));
