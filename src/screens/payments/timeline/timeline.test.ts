/*
 * Checks how a timeline becomes steps and a notice, without drawing anything. The table runs each
 * case through `stepsOf` and `noticeOf` at one fixed moment and compares the marks as a short
 * string; a second test looks at the dates and texts. The fixtures are built on each other and
 * placed before or after that moment.
 */
import type { PayoutTimeline } from '@/core/records';

import { noticeOf } from './stage';
import { stepsOf } from './steps';

/**
 * Everything is measured against this moment, so `past` and `ahead` have to stay on their own
 * sides of it.
 */
const now = new Date('2024-03-10T12:00:00');
/**
 * `getTime` counts milliseconds, while the timeline's numbers are read as Unix seconds.
 */
const seconds = (date: string) => new Date(date).getTime() / 1000;

const balance = (available: string) => ({
  created: seconds('2024-03-01T09:05:00'),
  available_on: seconds(available),
});
const held = { hold_at: '2024-03-01 09:06:00', approved_at: null, is_approved: 0 as const };
/**
 * Differs from `held` in the approval alone, so cases using one or the other differ only in the
 * release.
 */
const released = { ...held, approved_at: '2024-03-05 10:00:00', is_approved: 1 as const };
const payout = (arrival: string, more = {}) => ({
  created: seconds('2024-03-07T10:00:00'),
  arrival_date: seconds(arrival),
  ...more,
});
const past = '2024-03-09T12:00:00';
const ahead = '2024-03-12T15:30:00';

// Each step's mark by its first letter: completed, active or pending; small while it lies ahead.
const marks = (timeline: PayoutTimeline) =>
  stepsOf(timeline, null, now)
    .map(({ mark, reached }) => (reached ? mark[0].toUpperCase() : mark[0]))
    .join('');

// In 'CAApp' the release is dated a day after `now` and not approved, so both escrow steps are
// active and the last two pending. With `is_approved` at 1 the same date gives 'CCCap', as the
// server's word outweighs the phone's clock.
test.each<[string, PayoutTimeline, string, RegExp]>([
  ['a bank transfer', {}, 'CCC', /processed to your account \.$/],
  ['paid', { balance_availability: balance(ahead) }, 'Capp', /^Congratulations! Customer made/],
  ['held', { balance_availability: balance(past), invoiceDetail: held }, 'Capp', /^Customer hold/],
  [
    'to be released later',
    { invoiceDetail: { ...held, approved_at: '2024-03-11 10:00:00' } },
    'CAApp',
    /^Customer hold/,
  ],
  [
    'released, as the phone is behind the server',
    { invoiceDetail: { ...released, approved_at: '2024-03-11 10:00:00' } },
    'CCCap',
    /^Awesome!/,
  ],
  ['released', { balance_availability: balance(ahead), invoiceDetail: released }, 'CCCap', /^Awesome!/],
  [
    'available to be paid out',
    { balance_availability: balance(past), invoiceDetail: released },
    'CCCCA',
    /account , you'll recieve/,
  ],
  [
    'on its way',
    { invoiceDetail: released, payout_availability: payout(ahead) },
    'CCCCA',
    /account , you'll recieve/,
  ],
  [
    'arrived',
    { invoiceDetail: released, payout_availability: payout(past) },
    'CCCCC',
    /processed to your account \.$/,
  ],
  [
    'paid out without a word from escrow',
    { payout_availability: payout(past) },
    'Capc',
    /^Congratulations! Customer made/,
  ],
  [
    'sent back by the bank',
    {
      invoiceDetail: released,
      payout_availability: payout(ahead, { status: 'failed', failure_message: 'No such account.' }),
    },
    'CCCCA',
    /^Paymnet has Failed\. No such account\. Please contact Support\.$/,
  ],
])('the way of a payment: %s', (_, timeline, steps, title) => {
  expect(marks(timeline)).toBe(steps);
  // The notice is checked beside the marks because it is worded separately from them, though both
  // rest on the same stage.
  expect(noticeOf(timeline, now).title).toMatch(title);
});

test('steps say when they happened or will', () => {
  // Hold and release are both known, so escrow gives two steps and the whole list has five.
  const timeline = {
    balance_availability: balance(past),
    invoiceDetail: { ...released, description: 'Deposit Required' },
    payout_availability: payout(ahead, { status: 'failed', failure_message: 'Closed.' }),
  };
  const steps = stepsOf(timeline, null, now);
  // The third balance date has already passed, yet its label still says it is estimated.
  expect(steps.map(({ time }) => time)).toEqual([
    '01 Mar 2024, 09:05 am',
    '01 Mar 2024, 09:06 am',
    '05 Mar 2024, 10:00 am',
    'Estimated Date: 09 Mar 2024, 12:00 pm',
    '07 Mar 2024, 10:00 am',
  ]);
  expect(steps[0].text).toBe('Customer has made the payment for "Deposit Required"');
  expect(steps[1].text).toBe('Payment was held in Quellary Pay (escrow).');
  // A failed payout keeps its expected arrival date next to the failure.
  expect(steps[4]).toMatchObject({
    date: '12 Mar 2024, 03:30 pm',
    failure: 'Payment Failed:  Closed. Please Contact Support',
  });
});
