import type { SellerDetails } from '@/core/records';

import { hasLeadsStatus, leadsOffBecause, mayAskForReview, offPlatformNotice, slowResponse } from './rules';

const seller: SellerDetails = {
  seller_id: 1,
  is_visible: 1,
  search_page_visible: 1,
  service_id: '41,51',
  otp_order_balance: 3,
  subscription_role: 1,
};

test.each<[Partial<SellerDetails>, boolean, ReturnType<typeof leadsOffBecause>]>([
  [{}, false, undefined],
  [{ otp_order_balance: 2 }, true, undefined],
  [{ otp_order_balance: 2, is_visible: 0 }, true, 'offPlatform'],
  [
    { otp_order_balance: 2, is_visible: 0, service_id: '41,1', search_page_visible: 0 },
    true,
    'muralsOffPlatform',
  ],
  [{ otp_order_balance: 5, search_page_visible: 0, subscription_role: 4 }, true, 'vacation'],
  [{ otp_order_balance: null, is_visible: 0, subscription_role: 4 }, true, 'offPlatform'],
  [{ otp_order_balance: null, is_visible: 0, service_id: null }, false, 'offPlatform'],
])('of %j the header tells: %s, new leads are off because of %s', (changes, isTold, reason) => {
  const who = { ...seller, ...changes };
  expect([hasLeadsStatus(who), leadsOffBecause(who)]).toEqual([isTold, reason]);
});

test('what is said about quiet orders', () => {
  const notice = (changes: Partial<SellerDetails>) => offPlatformNotice({ ...seller, ...changes });
  const canvas = { canvas_otp_count: 1, artist_type: 'non_mural' };
  expect(notice({ otp_order_balance: null, canvas_otp_count: 4, artist_type: 'mural' })).toBeUndefined();
  expect(notice({ otp_order_balance: 2 })?.text).toBe('Orders marked as Quiet Off-Platform Activity.');
  expect(notice({ otp_order_balance: 0, is_visible: 0 })?.text).toMatch(/having reached the threshold\.$/);
  expect(notice({ ...canvas, is_visible: 0 })?.text).toMatch(/Quiet Off-Platform conversations\.$/);
});

test.each([
  ['47:59:59', undefined],
  ['48:00:00', 48],
  ['50:30:00', 50],
  ['100:05', undefined],
  ['', undefined],
  [null, undefined],
])('an average response time of %s is told as %s hours', (rate, hours) => {
  expect(slowResponse(rate)).toBe(hours);
});

const never = { isSubmitted: null, date: null };

test.each([
  ['2022-06-01 00:00:00', '2023-04-30T23:00', never, false],
  ['2022-06-01 00:00:00', '2023-05-01T12:00', never, true],
  ['2023-03-01 12:00:00', '2023-05-30T11:00', never, false],
  ['2023-03-01 12:00:00', '2023-05-30T13:00', never, true],
  [null, '2024-01-20T12:00', { isSubmitted: 'true', date: null }, true],
  [null, '2024-01-20T12:00', { isSubmitted: 'true', date: 'Sat Jan 06 2024 12:00:00 GMT+0000' }, false],
  [null, '2024-01-20T12:00', { isSubmitted: 'true', date: 'Thu Jan 04 2024 12:00:00 GMT+0000' }, true],
])('an artist from %s may ask for a review on %s after %j: %s', (created_date, now, last, expected) => {
  const rejected = { ...seller, seller_role: '1', created_date };
  expect(mayAskForReview(rejected, last, new Date(now))).toBe(expected);
  expect(mayAskForReview({ ...rejected, seller_role: 2 }, last, new Date(now))).toBe(false);
});
