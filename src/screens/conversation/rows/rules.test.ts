import type { ChatMessage, OrderDetails } from '@/core/records';

import { itemsOf, kindOf } from './items';
import { callText, dayLabel, deliveryMark, opensOrder, saidOf, timeOf } from './rules';

const row = (fields: Partial<ChatMessage> = {}): ChatMessage => ({
  id: 1,
  message: 'Hi',
  message_from: 'S',
  is_read: 0,
  created_date: '2024-03-05 21:05:00',
  ...fields,
});

test.each([
  [{ call_id: 3, notification_type: 'payment-hold', notification_content: 'Paid' }, 'call'],
  [{ notification_type: 'offer-in-conversation', notification_content: 'Offer 1' }, 'offer'],
  [{ notification_type: 'something-new', notification_content: 'News' }, 'notice'],
  [{ notification_type: 'payment-hold', notification_content: '' }, 'message'],
  [{ notification_type: '', notification_content: 'Paid', call_id: null }, 'message'],
])('%j is drawn as %s', (fields, kind) => {
  expect(kindOf(row(fields))).toBe(kind);
});

test('rows of one day stand under one header, whichever page brought them', () => {
  const at = (id: number, created_date: string) => row({ id, created_date });
  const items = itemsOf([
    at(5, '2024-03-05 09:00:00'),
    at(4, '2024-03-05 09:00:00'),
    at(3, '2024-03-04 23:59:59'),
    at(2, '2024-03-05 00:00:00'),
  ]);
  expect(items.map(({ id }) => id)).toEqual([5, 4, 2, '2024-03-05', 3, '2024-03-04']);
});

test('a row without a date stays where the server has put it', () => {
  const at = (id: number, created_date?: unknown) => row({ id, created_date: created_date as string });
  const items = itemsOf([
    at(5),
    at(4, '2024-03-05 09:00:00'),
    at(3, null),
    at(2, 7),
    at(1, '2024-03-04 23:59:59'),
  ]);
  expect(items.map(({ id }) => id)).toEqual([5, 4, 3, 2, '2024-03-05', 1, '2024-03-04']);
  expect(itemsOf([at(1, '0000-00-00 00:00:00')])).toHaveLength(2);
});

test.each([
  ['2024-03-05', 'Today'],
  ['2024-03-04', 'Yesterday'],
  ['2024-03-03', '03-Mar-2024'],
  ['2024-03-06', '06-Mar-2024'],
])('on the fifth, %s is %s', (date, label) => {
  expect(dayLabel(date, '2024-03-05')).toBe(label);
});

test.each([
  [{ is_read: 1, event_status: 'Bounced' }, 'read'],
  [{ event_status: 'Opened' }, 'read'],
  [{ is_read: 0, event_status: 'Bounced' }, 'sent'],
  [{ event_status: null }, 'sent'],
  [{ event_status: 'Delivered' }, undefined],
  [{ is_read: 1, message_from: 'B' }, undefined],
])('%j is marked %s', (fields, mark) => {
  expect(deliveryMark(row(fields))).toBe(mark);
});

test.each([
  [{ call_status: 'completed', call_duration: 59 }, 'Voice Call at 9:05 PM  (Duration: 59 secs)'],
  [{ call_status: 'completed', call_duration: 60 }, 'Voice Call at 9:05 PM  (Duration: 1 mins 0 secs)'],
  [{ call_status: 'completed', call_duration: 3599 }, 'Voice Call at 9:05 PM  (Duration: 59 mins 59 secs)'],
  [
    { call_status: 'completed', call_duration: 3661 },
    'Voice Call at 9:05 PM  (Duration: 1 hr 1 mins 1 secs)',
  ],
  [{ call_status: 'completed', call_duration: null }, 'Voice Call at 9:05 PM'],
  [{ call_status: 'busy' }, 'Voice Call Rejected at 9:05 PM'],
  [{ call_status: 'ringing' }, undefined],
])('%j reads %p', (fields, text) => {
  expect(callText(row(fields))).toBe(text);
});

const order = { order_id: 1, created_date: '2024-03-05 21:05:00', job_id: null } as OrderDetails;
test.each([
  [{}, {}, true],
  [{}, { job_id: 7 }, false],
  [{}, { job_id: 7, type_of_order: 'send_message' }, true],
  [{}, { sold_product_id: 7 }, false],
  [{ message: '' }, {}, false],
  [{ created_date: '2024-03-05 21:05:01' }, {}, false],
])('a message %j opens an order %j: %p', (fields, orderFields, opens) => {
  expect(opensOrder(row(fields), { ...order, ...orderFields })).toBe(opens);
});

test('a message is heard in one sentence with its day, however oddly it is dated', () => {
  const said = (created_date: unknown, words?: string) => {
    const message = row({ created_date: created_date as string });
    return saidOf(message, { name: 'Hannah W', time: timeOf(message), today: '2024-03-06', words });
  };
  expect(said('2024-03-05 21:05:00', 'Hello')).toBe('Hannah W, Yesterday, 9:05 PM: Hello');
  expect(said('2024-03-06 09:00:00')).toBe('Hannah W, Today, 9:00 AM');
  expect(said(undefined, 'Hello')).toBe('Hannah W: Hello');
});
