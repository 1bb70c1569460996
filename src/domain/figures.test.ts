import { figuresOf } from './figures';
import { amountText } from './money';

const registered = { percent: 10, isRegistered: true };
const unregistered = { percent: '10', isRegistered: false };

test.each([
  ['1000', 20, undefined, '0.00', '1000.00', '200.00', '800.00'],
  ['1000', 20, registered, '100.00', '1100.00', '220.00', '880.00'],
  ['1000', 20, unregistered, '20.00', '1020.00', '220.00', '800.00'],
  ['1000', 20, { percent: 0, isRegistered: true }, '0.00', '1000.00', '200.00', '800.00'],
  ['18000', 19.17, undefined, '0.00', '18000.00', '3450.60', '14549.40'],
  ['18000', 19.17, registered, '1800.00', '19800.00', '3795.66', '16004.34'],
  ['18000', 19.17, unregistered, '345.06', '18345.06', '3795.66', '14549.40'],
  ['12000', '19.17', undefined, '0.00', '12000.00', '2300.40', '9699.60'],
  ['30000', 15, unregistered, '450.00', '30450.00', '4950.00', '25500.00'],
  // Each is rounded by itself: these three miss a cent.
  ['100.33', 20, unregistered, '2.01', '102.34', '22.07', '80.26'],
])('%s at %s %%, GST %j', (price, percent, gst, ...expected) => {
  const figures = figuresOf(price, percent, gst);
  const { total, commission, payable } = figures;
  expect([figures.gst, total, commission, payable].map(amountText)).toEqual(expected);
});
