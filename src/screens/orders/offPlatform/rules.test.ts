/*
 * Checks when an order can be answered for, how many days are shown until then, which count stands
 * for the quiet orders, and that unusable answers read as none. The current time is passed in, so
 * the cases around a deadline are exact to the second.
 */
import type { QuietOtpOrder, SellerDetails } from '@/core/records';

import { answersOf, countOf, daysRemaining, isLocked, type Marked } from './rules';

const seller = { super_artist: 0 } as SellerDetails;
const superArtist = { super_artist: 1 } as SellerDetails;
const review = '2024-03-10 09:00:00';
const order: Marked = { quite_otp: 0, quite_otp_automation_date: review };

// For a review on 10 March at 09:00 the wait ends on 12 March at 09:00, and that very second is
// free already. A super artist waits one day more. An undefined date locks the order, whereas a
// zero date, which gives no deadline, doesn't.
test.each<[string, Marked | undefined, SellerDetails, string, boolean]>([
  ['before the review', order, seller, '2024-03-01T09:00:00', true],
  ['a second before two days after it', order, seller, '2024-03-12T08:59:59', true],
  ['two days after it', order, seller, '2024-03-12T09:00:00', false],
  ['the same for a super artist', order, superArtist, '2024-03-12T09:00:00', true],
  ['three days after it', order, superArtist, '2024-03-13T09:00:00', false],
  ['a marked order', { ...order, quite_otp: 1 }, seller, '2024-03-01T09:00:00', false],
  ['no review', { quite_otp_automation_date: '0000-00-00 00:00:00' }, seller, '2024-03-01T09:00:00', false],
  ['an order that is only flagged', undefined, seller, '2024-03-01T09:00:00', false],
  ['a notification that says nothing of a review', {}, seller, '2024-03-01T09:00:00', true],
])('whether an answer has to wait: %s', (_, marked, who, now, locked) => {
  expect(isLocked(marked, who, new Date(now))).toBe(locked);
});

// From 9 March 09:00:01 to 12 March 09:00 a second is missing to three days, and the part day is
// cut off: 2. At the moment of the review itself nothing is counted any more.
test('the days that remain are counted until the review only, to when the order can be answered for', () => {
  const days = (now: string, who = seller) => daysRemaining(order, who, new Date(now));
  expect(days('2024-03-09T09:00:01')).toBe(2);
  expect(days('2024-03-09T09:00:01', superArtist)).toBe(3);
  expect(days('2024-03-10T09:00:00')).toBeUndefined();
});

// The limit is asked about before the artworks, so a painter with 1 left and 4 canvases gets the
// limit. A balance below zero is shown as it is.
test.each<[string, Partial<SellerDetails>, [string, number] | undefined]>([
  ['nothing used up', { otp_order_balance: 3 }, undefined],
  ['no limit', { otp_order_balance: null }, undefined],
  ['two left', { otp_order_balance: 2 }, ['limited', 2]],
  ['more than used up', { otp_order_balance: -1 }, ['limited', -1]],
  ['a painter', { otp_order_balance: 3, canvas_otp_count: 4, artist_type: 'non_mural' }, ['artworks', 4]],
  [
    'a painter near the limit',
    { otp_order_balance: 1, canvas_otp_count: 4, artist_type: 'non_mural' },
    ['limited', 1],
  ],
  [
    'a muralist with canvases',
    { otp_order_balance: null, canvas_otp_count: 2, artist_type: 'mural' },
    undefined,
  ],
])('what the count of quiet orders shows: %s', (_, fields, expected) => {
  const shown = countOf({ ...seller, ...fields });
  expect(shown && [shown.list, shown.count]).toEqual(expected);
});

// Text that isn't JSON and JSON that isn't a list both end as an empty list, so callers can read
// its length and first entry without a check.
test.each([[null], [undefined], [''], ['[]'], ['{"counter_option":"Cancelled"}'], ['no list']])(
  'answers that come as %j are none',
  (counter_otp_data) => {
    expect(answersOf({ order_id: 1, counter_otp_data } as QuietOtpOrder)).toEqual([]);
  },
);
