import { money } from '@/domain/money';

import {
  clearPayments,
  followTotal,
  makeTotal,
  setAmount,
  setPercent,
  withShares,
  type PaymentRow,
} from './payments';

type Part = [amount: string, percent: number, state?: 'paid' | 'held'];

const rowsOf = (...parts: Part[]): PaymentRow[] =>
  parts.map(([amount, amountPercentage, state], key) => ({
    key,
    item: 'Part',
    amount,
    amountPercentage,
    is_approved: state === 'paid' ? 1 : state === 'held' ? 0 : null,
    record: {},
  }));

const shown = (rows: PaymentRow[] | string) =>
  typeof rows === 'string'
    ? rows
    : rows
        .map(({ amount, amountPercentage }) => `${amount} ${Number(amountPercentage.toFixed(2))}%`)
        .join(', ');

const halves = rowsOf(['0.00', 0], ['0.00', 0]);
const three = rowsOf(['500.00', 50], ['300.00', 30], ['0.00', 0]);
const begun = rowsOf(['400.00', 40, 'held'], ['0.00', 0]);

test.each<[string, PaymentRow[], number, number, string, string]>([
  ['of two the other follows', halves, 0, 30, '1000', '300.00 30%, 700.00 70%'],
  ['whichever is set', halves, 1, 30, '1000', '700.00 70%, 300.00 30%'],
  ['the last takes the odd cent', halves, 0, 50, '102.306', '51.15 50%, 51.16 50%'],
  ['also when it is set itself', halves, 1, 50, '102.306', '51.15 50%, 51.16 50%'],
  ['nothing can be had of nothing', halves, 0, 50, '0', '0.00 50%, 0.00 50%'],
  ['of three none takes from the others', three, 2, 25, '1000', '500.00 50%, 300.00 30%, 0.00 0%'],
  ['what is left can be taken', three, 2, 20, '1000', '500.00 50%, 300.00 30%, 200.00 20%'],
  ['what was paid stays', begun, 1, 60, '1000', '400.00 40%, 600.00 60%'],
  ['with its odd cent', rowsOf(['51.15', 50, 'paid'], ['0.00', 0]), 1, 50, '102.31', '51.15 50%, 51.16 50%'],
])('by percent: %s', (_, rows, key, percent, total, expected) => {
  expect(shown(setPercent(rows, key, percent, money(total)))).toBe(expected);
});

const SAME = 'Payment Instructions amount total and total offer amount must be the same!';

test.each<[string, PaymentRow[], number, string, string, string]>([
  ['of two the other follows', halves, 1, '250', '1000', '750.00 75%, 250.00 25%'],
  ['the total as it is shown', rowsOf(['0.00', 0]), 0, '102,31', '102.306', '102.31 100%'],
  ['more than the total', halves, 0, '1000.01', '1000', 'Amount cannot be greater than total'],
  ['in thousands', halves, 0, '1.500', '2000', '1500.00 75%, 500.00 25%'],
  ['emptied', rowsOf(['500.00', 50], ['500.00', 50]), 0, ' ', '1000', '0.00 0%, 1000.00 100%'],
  ['no number', halves, 0, '12.5.0', '1000', 'Please enter a valid amount'],
  ['below nothing', halves, 0, '-5', '1000', 'Please enter a valid amount'],
  ['another currency', halves, 0, '€250', '1000', 'Please enter an amount in GBP, not in €'],
  ['more than cents', halves, 0, '269.0975', '1000', 'Please enter no more than two decimals'],
  ['of nothing', halves, 0, '0', '0', '0.00 0%, 0.00 0%'],
  ['of three, more than is left', three, 2, '250', '1000', SAME],
  ['of three, what is left', three, 2, '200', '1000', '500.00 50%, 300.00 30%, 200.00 20%'],
  ['beside what was paid', begun, 1, '100', '1000', '400.00 40%, 100.00 10%'],
])('by amount: %s', (_, rows, key, typed, total, expected) => {
  expect(shown(setAmount(rows, key, typed, money(total), { kind: 'offer', currency: 'GBP' }))).toBe(expected);
});

test.each<[string, PaymentRow[], string, string]>([
  ['shares stay', rowsOf(['400.00', 40], ['600.00', 60]), '1200', '480.00 40%, 720.00 60%'],
  [
    'thirds',
    rowsOf(['30.00', 100 / 3], ['30.00', 100 / 3], ['30.00', 100 / 3]),
    '100',
    '33.33 33.33%, 33.33 33.33%, 33.34 33.33%',
  ],
  ['the open part takes the rest', begun, '1500', '400.00 26.67%, 1100.00 73.33%'],
  [
    'several open parts are for the seller',
    rowsOf(['400.00', 40, 'paid'], ['300.00', 30], ['300.00', 30]),
    '1500',
    '400.00 26.67%, 0.00 0%, 0.00 0%',
  ],
  ['less than was paid', begun, '300', '400.00 133.33%, 0.00 0%'],
])('a new total: %s', (_, rows, total, expected) => {
  expect(shown(followTotal(rows, money(total)))).toBe(expected);
});

test('cleared is only what is open, and the parts must make the total', () => {
  const rows = rowsOf(['400.00', 40, 'paid'], ['600.00', 60]);
  expect(makeTotal(rows, money('1000.004'))).toBe(true);
  const after = clearPayments(rows, money('800'));
  expect(shown(after)).toBe('400.00 50%, 0.00 0%');
  expect(makeTotal(after, money('800'))).toBe(false);
  expect(makeTotal(rowsOf(['333.33', 33], ['333.33', 33], ['333.33', 33]), money('1000'))).toBe(false);
});

test.each<[string, PaymentRow[], string, string]>([
  ['halves stay halves', rowsOf(['51.15', 0], ['51.16', 0]), '102.306', '51.15 50%, 51.16 50%'],
  ['a cent that was missed', rowsOf(['51.15', 0], ['51.15', 0]), '102.306', '51.15 50%, 51.16 50%'],
  ['any amounts', rowsOf(['250.00', 0], ['83.33', 0]), '333.33', '250.00 75%, 83.33 25%'],
  ['odd ones', rowsOf(['123.45', 0], ['876.55', 0]), '1000', '123.45 12.35%, 876.55 87.66%'],
])('the shares of what the server has: %s', (_, rows, total, expected) => {
  expect(shown(withShares(rows, money(total)))).toBe(expected);
});
