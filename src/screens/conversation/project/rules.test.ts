/*
 * Pins down the pure rules behind the project sheet, mostly as tables of input and expected
 * result. Two small helpers cast partial objects to full records, so each case names only the
 * fields that its rule reads.
 */
import type { Job, OrderDetails, SellerDetails } from '@/core/records';

import {
  boldParts,
  clientInterest,
  enquiryTitle,
  jobStatus,
  postedBy,
  reducedCommission,
  surfaceOf,
} from './rules';

const seller = (subscription_role: number) => ({ subscription_role }) as SellerDetails;
const order = (fields: Partial<OrderDetails>) => fields as OrderDetails;

// A count of 0 reads as one artist, a difference of -1 adds no line about hiring, and tier 3, a
// blocked order or a sold product each empty the list.
test.each<[Partial<OrderDetails>, number, boolean, string[]]>([
  [{ user_count_order: 0 }, 4, false, ['1 artist in the mix']],
  [{ user_count_order: 1, sold_product_id: null }, 4, false, ['1 artist in the mix']],
  [
    { user_count_order: 12, user_latest_payment_date_difference: 1 },
    4,
    false,
    ['  12 artists in the mix', 'Hired an artist 1 days ago'],
  ],
  [{ user_count_order: 2, user_latest_payment_date_difference: -1 }, 4, false, ['  2 artists in the mix']],
  [{ user_count_order: 2 }, 3, false, []],
  [{ user_count_order: 2 }, 4, true, []],
  [{ user_count_order: 2, sold_product_id: 7 }, 4, false, []],
])('%j tells a seller of tier %i (blocked: %p) %j', (fields, tier, blocked, lines) => {
  expect(clientInterest(order(fields), seller(tier), blocked).map(({ text }) => text)).toEqual(lines);
});

test('the explanation names the client without blanks around the name', () => {
  const fields = { first_name: ' Ann ', user_count_order: 0, user_latest_payment_date_difference: 3 };
  expect(clientInterest(order(fields), seller(4), false).map(({ meaning }) => meaning)).toEqual([
    'The number of 1 artists the customer has invited or the number of 1 artists who have applied to this job.',
    'The customer Ann hired an artist 3 days ago.',
  ]);
});

// Zero is a real commission and must not be taken for a missing one, while 20 is the standard and
// so not reduced.
test.each([
  [12.5, 4, 12.5],
  [0, 4, 0],
  [20, 4, null],
  [15, 3, null],
  [null, 4, null],
])('a commission of %p for tier %i counts as reduced to %p', (commission, tier, reduced) => {
  expect(reducedCommission(commission, seller(tier))).toBe(reduced);
});

// Masking covers the raw text: its 16 characters give 16 stars, although the readable title has
// 12.
test.each([
  ['mural_&amp;_sign', false, 'mural & sign'],
  ['mural_&amp;_sign', true, '****************'],
  ['', true, 'Other'],
])('the enquiry "%s" (blocked: %p) is titled "%s"', (project_type, blocked, title) => {
  expect(enquiryTitle({ project_type }, blocked)).toBe(title);
});

// Only a lower-case 'x' separates the sides, and units stay with their numbers.
test.each([
  ['120 x 80', { width: '120', height: '80' }],
  ['6 m x 3 m', { width: '6 m', height: '3 m' }],
  ['no', undefined],
  ['120 X 80', undefined],
  ['120 x ', undefined],
  [null, undefined],
])('a surface of "%s" measures %j', (surface_in_mind, sides) => {
  expect(surfaceOf({ surface_in_mind })).toEqual(sides);
});

// A paused job shows as open, so 'Open' covers more than one stored status.
test.each([
  ['close-a', 'Hired'],
  ['close-b', 'Closed'],
  ['close-c', 'Hired'],
  ['auto-pause', 'Open'],
] as const)('a job that is "%s" shows as %s', (status, shown) => {
  expect(jobStatus(status)).toBe(shown);
});

// Without a company type the blank after 'Business' remains.
test('who posted a job', () => {
  const job = { first_name: 'Ann', last_name: ' Lee', user_as: 'Business', company_type: 'Café' } as Job;
  expect(postedBy(job)).toBe('Ann L |  (Business  | Café)');
  expect(postedBy({ ...job, company_type: '' })).toBe('Ann L |  (Business )');
});

// The split yields plain and bold parts in turn, so two marked names give five parts, the last one
// empty.
test('descriptions keep what their writers marked', () => {
  expect(boldParts('Purchase of <b>Dawn</b> and\n<b>Dusk</b>').filter(({ bold }) => bold)).toEqual([
    { text: 'Dawn', bold: true },
    { text: 'Dusk', bold: true },
  ]);
});
