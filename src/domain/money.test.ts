/*
 * Pins down how typed amounts and sizes are read, and that sums, percentages and comparisons come
 * out exact to the cent. `typedMoney` and `typedSize` return text, so their results go through
 * `readAmount` before they are compared.
 */
import {
  amountText,
  compareMoney,
  moneyError,
  percentOf,
  readAmount,
  shownAmount,
  total,
  typedMoney,
  typedSize,
} from './money';

// "1,200" is a group of thousands, but "0,125" is a decimal, as no group starts with 0. "1,25,00"
// fails because Indian grouping still ends in three digits.
test.each([
  ['12,50', '12.5'],
  ['12.50', '12.5'],
  ['12,', '12'],
  [',5', '0.5'],
  ['0,125', '0.125'],
  ['1,200', '1200'],
  ['1 200,5', '1200.5'],
  ['1,234,567.89', '1234567.89'],
  ['1.234.567,89', '1234567.89'],
  ['1,25,000', '125000'],
  ['12,34,56,789.5', '123456789.5'],
  ["1'250.50", '1250.5'],
  ['1’250’000,5', '1250000.5'],
  ['-3', '-3'],
  ['', null],
  ['.', null],
  ['1,2,3', null],
  ['12.5.0', null],
  ['1,25,00', null],
  ['12 50', null],
  ['1250\t1500', null],
  ["5'10", null],
  ['12 AUD', null],
])('"%s" is read as %s', (typed, expected) => {
  // Without an argument `toFixed` rounds nothing and avoids exponents.
  expect(readAmount(typed)?.toFixed() ?? null).toBe(expected);
});

// One to three digits before the dot make "1.250" thousands; "1250.125" has four and "0.250"
// starts with 0, so both keep their decimals.
test.each([
  ['1.250', '1250'],
  [' -999.000', '-999000'],
  ['0.250', '0.25'],
  ['1.25', '1.25'],
  ['1.250.000', '1250000'],
  ['1250.125', '1250.125'],
  ['0.0269', '0.0269'],
  ['1250.6667', '1250.6667'],
  ['$1,250.00', '1250', 'AUD'],
  ['AU $1,250 AUD', '1250', 'AUD'],
  ['US$ 1,250', '1250', 'USD'],
  ['1,250 GBP', '1250', 'GBP'],
  ['1 250,50 €', '1250.5', 'EUR'],
  ['1.250,– EUR', '1250', 'EUR'],
  ["CHF 1'250.50", '1250.5', 'CHF'],
  ['Fr. 1250.-', '1250', 'CHF'],
  ['₹ 1,25,000', '125000', 'INR'],
  ['Rs. 25,000/-', '25000', 'INR'],
  ['kr 500', '500', 'SEK'],
  ['$.50', '0.5'],
  ['Rs.50', '50', 'INR'],
  ['\u200e$1,250.00\u200b', '1250'],
])('money that is typed as "%s" is %s', (typed, expected, currency = 'AUD') => {
  expect(readAmount(typedMoney(typed, currency))?.toFixed()).toBe(expected);
  // Where the currency isn't known yet, any will do.
  expect(readAmount(typedMoney(typed))?.toFixed()).toBe(expected);
});

// A reason of undefined means that the text is unreadable but `moneyError` has nothing to say
// about it.
test.each([
  ['269.0975', 'AUD', 'Please enter no more than two decimals'],
  ['1,2500', 'AUD', 'Please enter no more than two decimals'],
  ['$269.0975', undefined, 'Please enter no more than two decimals'],
  ['€1,200', 'GBP', 'Please enter an amount in GBP, not in €'],
  ['US$ 1,200', 'AUD', 'Please enter an amount in AUD, not in US$'],
  ['1,200 EUR', 'GBP', 'Please enter an amount in GBP, not in EUR'],
  ['300 or so', undefined, undefined],
  ['5 m', 'AUD', undefined],
  ['12€50', 'EUR', undefined],
  ['12  50 €', 'EUR', undefined],
])('"%s" in %s is no amount: %s', (typed, currency, reason) => {
  // `moneyError` needs this result rather than the typed text, since the invisible mark for too
  // many decimals is only added here.
  const given = typedMoney(typed, currency);
  expect(readAmount(given)).toBeNull();
  expect(moneyError(given, currency)).toBe(reason);
  // Found again in a form that was left, it is no clearer.
  expect(typedMoney(given, currency)).toBe(given);
});

// In metres a lone comma becomes a dot; in centimetres "3,255" stays as typed and is read as
// thousands. "1,250.5" has a dot too, so its comma groups even in metres.
test.each([
  ['3,255', 'm', '3.255'],
  ['3,255', 'ft', '3.255'],
  ['3,255', 'cm', '3255'],
  ['3,255', 'in', '3255'],
  ['3.255', 'm', '3.255'],
  ['120.500', 'cm', '120.5'],
  ['120,5', 'cm', '120.5'],
  ['1,250.5', 'm', '1250.5'],
])('a size that is typed as "%s" %s is %s', (typed, unit, expected) => {
  expect(readAmount(typedSize(typed, unit))?.toFixed()).toBe(expected);
});

// As a binary number 1.005 lies just below the half and would give 1.00. 12.5% of 1000.10 is
// 125.0125, hence 125.01.
test('no cent is lost or made', () => {
  expect(amountText(total([0.1, '0.2', '0,30', null, undefined, '']))).toBe('0.60');
  expect(amountText(1.005)).toBe('1.01');
  expect(amountText(-1.005)).toBe('-1.01');
  expect(amountText(percentOf('1,000.10', 12.5))).toBe('125.01');
  expect(amountText(NaN)).toBe('0.00');
  expect(shownAmount('1234567.005')).toBe('1,234,567.01');
});

// Both sides are rounded first: 10.004 becomes 10.00 and equals 10, while 10.005 becomes 10.01.
test('amounts are compared as they are shown', () => {
  expect(compareMoney(0.1 + 0.2, '0.30')).toBe(0);
  expect(compareMoney('10.004', 10)).toBe(0);
  expect(compareMoney('10.005', 10)).toBe(1);
});
