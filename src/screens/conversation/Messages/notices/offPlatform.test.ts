/*
 * Checks the day count of the off-platform clock at its exact edges, and the moment from which a
 * date for looking at the order again no longer lies ahead. Each clock case is run with several
 * pairs of dates, since the later of the two starts the clock.
 */
import type { ChatMessage, OrderDetails } from '@/core/records';

import { awaitsReview, clockAlertDays } from './offPlatform';

const record: OrderDetails = { order_id: 1, user_id: 1, order_status: 2 };
const row = (fields: Partial<ChatMessage>): ChatMessage => ({ id: 1, created_date: '', ...fields });

// 1 January 2024 is a Monday.
const monday = '2024-01-01 10:00:00';

// The clock starts one day after the mark and runs for two, or after two days and for three with a
// top artist. Marked on Monday the 1st at 10:00, it runs from the 2nd to the 4th at 10:00. On the
// 3rd at 10:00 one whole day is left; a second later it is less than a day, which is cut to 0. A
// message written at most 24 hours before the start, or later, stops it.
test.each<[string, string, number, string | undefined, number]>([
  ['a day later', '2024-01-02T09:59:59', 0, undefined, 0],
  ['a day later to the second', '2024-01-02T10:00:00', 0, undefined, 2],
  ['to the end', '2024-01-03T10:00:00', 0, undefined, 1],
  ['past it', '2024-01-03T10:00:01', 0, undefined, 0],
  ['with a message since', '2024-01-02T12:00:00', 0, monday, 0],
  ['with an older message', '2024-01-02T12:00:00', 0, '2024-01-01 09:59:59', 1],
  ['for a top artist, too early', '2024-01-03T09:00:00', 1, undefined, 0],
  ['for a top artist', '2024-01-05T10:00:00', 1, undefined, 1],
  ['for a top artist with a message', '2024-01-05T10:00:00', 1, '2024-01-02 10:00:00', 0],
])('off-platform clock %s', (_, now, top, written, days) => {
  const seller = { seller_id: 1, super_artist: top as 0 | 1 };
  const last = written ? row({ created_date: written }) : undefined;
  const at = (order: Partial<OrderDetails>) =>
    clockAlertDays({ ...record, ...order }, seller, last, new Date(now));
  expect(at({ cs_status_date: monday })).toBe(days);
  // The automation date is later here and takes over as the base; in the next case it is older and
  // is ignored.
  expect(at({ cs_status_date: '2023-12-20 10:00:00', quite_otp_automation_date: monday })).toBe(days);
  expect(at({ cs_status_date: monday, quite_otp_automation_date: '2023-12-20 10:00:00' })).toBe(days);
  // An order already marked as quiet has no clock, whatever its dates say.
  expect(at({ cs_status_date: monday, quite_otp: 1 })).toBe(0);
  expect(at({ cs_status_date: '0000-00-00 00:00:00' })).toBe(0);
});

test('a review lies ahead until its date', () => {
  const order = { ...record, quite_otp_automation_date: monday };
  expect(awaitsReview(order, new Date('2024-01-01T09:59:00'))).toBe(true);
  // The comparison is strict: at the very minute of the date, it no longer lies ahead.
  expect(awaitsReview(order, new Date('2024-01-01T10:00:00'))).toBe(false);
  expect(awaitsReview({ ...order, quite_otp: 1 }, new Date('2024-01-01T09:00:00'))).toBe(false);
});
