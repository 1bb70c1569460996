import type { NotificationLog } from '@/core/records';

import { isFromClient, targetOf, whenText } from './rules';

const log = (type: string, more: Partial<NotificationLog> = {}): NotificationLog => ({
  id: 1,
  type,
  ...more,
});

test.each<[string, Partial<NotificationLog>, object | undefined]>([
  ['badge', { order_id: 7 }, { route: 'Badges' }],
  ['order_review', { order_id: 7 }, { route: 'Reviews' }],
  ['job_reminder', {}, { route: 'OpenJob' }],
  ['buy_art', { order_id: 7 }, { route: 'Sales' }],
  ['payment_hold', { order_id: 7 }, { route: 'OrderConversation', orderId: 7 }],
  ['payment_hold', { order_id: 0 }, { route: 'Order' }],
  ['quite_otp_notification', { order_id: 7 }, { route: 'OrderConversation', orderId: 7 }],
  ['global', { redirect_link: 'https://a.test/b' }, { route: 'WebViewScreen', link: 'https://a.test/b' }],
  ['global', { redirect_link: 'javascript:alert(1)' }, undefined],
  ['global', { redirect_link: '', order_id: 7 }, { route: 'OrderConversation', orderId: 7 }],
  ['order_archive', { redirect_link: 'https://a.test' }, { route: 'Order' }],
  ['toString', {}, undefined],
])('%s %j', (type, more, target) => {
  expect(targetOf(log(type, more))).toEqual(target);
});

test('after 15 whole days the date takes the place of how long ago it was', () => {
  const now = new Date('2024-03-20T12:00:00');
  expect(whenText('2024-03-20 10:00:00', now)).toBe('2 hours ago');
  expect(whenText('2024-03-20 12:05:00', now)).toBe('a few seconds ago');
  expect(whenText('2024-03-05 12:00:00', now)).toBe('15 days ago');
  expect(whenText('2024-03-04 12:00:00', now)).toBe('04/03/2024');
});

test('a client has initials when either name is there; the marketplace has none', () => {
  expect(isFromClient(log('order_tip', { first_name: null, last_name: null }))).toBe(false);
  expect(isFromClient(log('order_tip', { first_name: null, last_name: 'Weiss' }))).toBe(true);
  expect(isFromClient(log('quite_otp_notification', { first_name: 'Hannah' }))).toBe(false);
});
