/*
 * Checks what a row of the order list says: which of message, notice and call is previewed, how
 * its text is cleaned and cut, which time it bears, and how it is read aloud. It also covers the
 * parameters handed to the conversation. The cases change single fields of one plain order.
 */
import type { OrderSummary } from '@/core/records';

import { conversationParams, latestActivity, previewOf, saidOf } from './preview';

const [early, middle, late] = ['2026-03-20 09:00:00', '2026-03-20 12:00:00', '2026-03-20 15:05:00'];

/**
 * Without changes the message wins, as there is neither a call nor a notice.
 */
const order = (fields: Partial<OrderSummary>): OrderSummary => ({
  order_id: 12,
  user_id: 3,
  order_status: 2,
  conversation_date: early,
  last_contact: early,
  latest_message: 'Hello',
  latest_notification: 'Hannah paid.',
  notification_date: null,
  call_date: null,
  ...fields,
});

const missed = { call_date: late, call_status: 'no-answer' };

// Two spaces after "Voice Call" mean that no outcome was put in, as for a completed call or one no
// later than the last contact. An empty message reads "Attachment", but one of bare markup stays
// empty, since the check comes before the cleaning. `&nbsp;` is removed without leaving a space,
// and other entities stay.
test.each<[string, Partial<OrderSummary>, ReturnType<typeof previewOf>]>([
  ['a missed call', missed, { text: 'Voice Call Missed at 3:05 PM', call: 'missed' }],
  [
    'a busy line',
    { ...missed, call_status: 'busy' },
    { text: 'Voice Call Rejected at 3:05 PM', call: 'missed' },
  ],
  [
    'an answered call',
    { ...missed, call_status: 'completed' },
    { text: 'Voice Call  at 3:05 PM', call: 'answered' },
  ],
  [
    'a call before the last contact',
    { ...missed, last_contact: late },
    { text: 'Voice Call  at 3:05 PM', call: 'missed' },
  ],
  ['a call before the message', { ...missed, conversation_date: late }, { text: 'Hello' }],
  [
    'a notice after the call',
    { ...missed, call_date: middle, notification_date: late },
    { text: 'Hannah paid.' },
  ],
  ['a notice before the message', { notification_date: early, conversation_date: late }, { text: 'Hello' }],
  ['a picture', { latest_message: '' }, { text: 'Attachment' }],
  ['markup alone', { latest_message: '<p> </p>' }, { text: '' }],
  [
    'markup',
    { latest_message: ' <p>Hello&nbsp;there &amp; <b>you</b></p>' },
    { text: 'Hellothere &amp; you' },
  ],
])('previews %s', (_, fields, preview) => {
  expect(previewOf(order(fields), 1)).toEqual(preview);
});

// Six characters are shown, so "Hello world" keeps its space before the dots and "Hello!" is just
// short enough to stay whole. The emoji is two UTF-16 units but counts as one character; cutting
// by units would split it.
test.each([
  [undefined, 'Hello world', 'Hello world'],
  [null, 'Hello world', 'Hello world'],
  [1, 'Hello world', 'Hello world'],
  [3, 'Hello world', 'Hello ...'],
  [4, 'Hello!', 'Hello!'],
  [4, 'Hello👋 you', 'Hello👋...'],
])('on tier %p the message "%s" reads "%s"', (tier, latest_message, text) => {
  expect(previewOf(order({ latest_message }), tier)).toEqual({ text });
});

// The pattern takes an unclosed tag through to the end of the text in one match and puts it back.
// If it needed a closing sign, the search would start anew at each of the 100,000 signs, some five
// billion steps in all.
test('a long message of signs without an end is previewed at once, as it is', () => {
  const latest_message = `<b>Look</b> ${'<'.repeat(100_000)}`;
  const begun = performance.now();
  expect(previewOf(order({ latest_message }), 1).text).toBe(latest_message.replace(/<\/?b>/g, ''));
  expect(performance.now() - begun).toBeLessThan(1000);
});

// `previewOf` would show the later notice in the first case, yet the time is that of the call.
// When neither is later than the message, the message's own date is used.
test('the time is that of a call after the last message, even when a notice came later', () => {
  expect(latestActivity(order({ call_date: middle, notification_date: late }))).toBe(middle);
  expect(latestActivity(order({ notification_date: late }))).toBe(late);
  expect(
    latestActivity(order({ conversation_date: late, call_date: middle, notification_date: early })),
  ).toBe(late);
});

test('the conversation is told who writes, and whether there is something to read', () => {
  const row = order({ user_first: 'Hannah', user_last: ' Weiss', is_read: 2, seller_email: 'a@b.test' });
  expect(conversationParams(row, [])).toMatchObject({
    title: 'Hannah W (12)',
    orderId: 12,
    userId: 3,
    isRead: false,
    artistEmail: 'a@b.test',
    dummyOrder: false,
  });
  // A sample order is known by having the `product_tour` key at all, so null counts as well.
  const sample = order({ user_first: 'Ann', user_last: null, is_read: 0, product_tour: null });
  expect(conversationParams(sample, [])).toMatchObject({
    title: 'Ann  (12)',
    isRead: true,
    dummyOrder: true,
  });
});

// Parts that are empty drop out together with their comma: a missing name, no status, or an unread
// count of 0.
test('a row is heard in one sentence', () => {
  const said = (fields: Partial<OrderSummary>, hasDraft: boolean, status?: string) =>
    saidOf(order(fields), { status, hasDraft, preview: 'Hello', ago: '5 min' });
  expect(said({ user_first: 'Omar', user_last: 'Fahd', is_read: 2 }, false, 'New')).toBe(
    'Omar F, order 12, New, 2 unread, Hello, 5 min',
  );
  expect(said({ is_read: 0, is_archive: 1 }, true)).toBe('order 12, unsent message, archived, Hello, 5 min');
});
