import type { ChatMessage, Offer, OrderDetails } from '@/core/records';

import { awaitsReview, clockAlertDays } from './offPlatform';
import { isPartlyPaid, paidOffers, requestFor } from './payments';
import { checkUpdateShippingShowCondition, trackedNumber, type Sale } from './shipping';

const record: OrderDetails = { order_id: 1, user_id: 1, order_status: 2 };
const row = (fields: Partial<ChatMessage>): ChatMessage => ({ id: 1, created_date: '', ...fields });

// 1 January 2024 is a Monday.
const monday = '2024-01-01 10:00:00';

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
  expect(at({ cs_status_date: '2023-12-20 10:00:00', quite_otp_automation_date: monday })).toBe(days);
  expect(at({ cs_status_date: monday, quite_otp_automation_date: '2023-12-20 10:00:00' })).toBe(days);
  expect(at({ cs_status_date: monday, quite_otp: 1 })).toBe(0);
  expect(at({ cs_status_date: '0000-00-00 00:00:00' })).toBe(0);
});

test('a review lies ahead until its date', () => {
  const order = { ...record, quite_otp_automation_date: monday };
  expect(awaitsReview(order, new Date('2024-01-01T09:59:00'))).toBe(true);
  expect(awaitsReview(order, new Date('2024-01-01T10:00:00'))).toBe(false);
  expect(awaitsReview({ ...order, quite_otp: 1 }, new Date('2024-01-01T09:00:00'))).toBe(false);
});

const paid = (...amounts: (number | string)[]) =>
  JSON.stringify(amounts.map((amount) => ({ amount, is_payout_payment: '1' })));
const offer = (fields: Offer): Offer => ({ offer_count: 2, total: '100.00', ...fields });
const open = { is_approved: null };
const held = { is_approved: 0 as const };
const released = { is_approved: 1 as const };

test.each<[string, string, Offer, string | undefined]>([
  ['nothing paid', 'completed', offer({ buyer_payment_list: null, offer_deposits: [open] }), undefined],
  ['part paid', 'completed', offer({ buyer_payment_list: paid(40), offer_deposits: [open] }), 'stripe'],
  [
    'part paid, no part left',
    'completed',
    offer({ buyer_payment_list: paid('40'), offer_deposits: [released] }),
    'bank-transfer',
  ],
  [
    'part paid by transfer',
    'completed',
    offer({ buyer_payment_list: '[{"amount":40,"is_payout_payment":0}]', offer_deposits: [open] }),
    'bank-transfer',
  ],
  ['a cent short', 'completed', offer({ buyer_payment_list: paid(33.33, 66.66) }), undefined],
  ['held', 'hold', offer({ buyer_payment_list: paid(40), offer_deposits: [open, held] }), 'release'],
  ['all released', 'hold', offer({ buyer_payment_list: paid(40), offer_deposits: [released] }), undefined],
  ['another offer', 'hold', offer({ offer_count: 22, offer_deposits: [held] }), undefined],
  ['unreadable', 'hold', offer({ buyer_payment_list: '{', offer_deposits: [held] }), undefined],
])('payment requests: %s', (_, kind, listed, expected) => {
  const notice = row({ notification_type: `payment-${kind}`, offer_id: '77-2' });
  expect(requestFor(notice, [listed])?.kind).toBe(expected);
  expect(requestFor({ ...notice, offer_id: '77' }, [listed])).toBeUndefined();
});

test('a canvas waits for the rest of what the client began to pay', () => {
  expect(isPartlyPaid(offer({ total: 500, buyer_payment_list: paid(200) }))).toBe(true);
  expect(isPartlyPaid(offer({ total: 500, buyer_payment_list: paid(200, 300) }))).toBe(false);
  expect(isPartlyPaid(offer({ total: 500, buyer_payment_list: '' }))).toBe(false);
  expect(paidOffers([offer({}), offer({ buyer_payment_list: paid(1) })])).toHaveLength(1);
});

const sale = { shipped_date: null, order_accept_date: null, order_reject_date: null };
const sold = { sold_product_id: 3 };
const canvas = { category_id: 40, tracking_details: null };

test.each<[string, Partial<OrderDetails>, Sale | undefined, boolean, boolean]>([
  ['a paid canvas', canvas, undefined, true, true],
  ['an unpaid canvas', canvas, undefined, false, false],
  ['a canvas on its way', { ...canvas, tracking_details: '{}' }, undefined, true, false],
  ['a paid mural', { ...canvas, category_id: 1 }, undefined, true, false],
  ['a sold artwork', sold, sale, false, true],
  ['a shipped artwork', sold, { ...sale, shipped_date: monday }, false, false],
  ['through the partner, not accepted', { ...sold, is_wc_order: 1 }, sale, false, false],
  ['through the partner', { ...sold, is_wc_order: 1 }, { ...sale, order_accept_date: monday }, false, true],
])('shipping is asked for: %s', (_, order, its, isPaid, asked) => {
  expect(checkUpdateShippingShowCondition({ ...record, ...order }, its, isPaid)).toBe(asked);
});

test('only one carrier tells where a parcel is', () => {
  expect(trackedNumber({ tracking_id: ' 12 ', shipping_carrier: ' FedEx ' })).toBe('12');
  expect(trackedNumber({ tracking_id: 12, shipping_carrier: 'FedEx' })).toBe('12');
  expect(trackedNumber({ tracking_id: '12', shipping_carrier: 'UPS' })).toBeUndefined();
  expect(trackedNumber(null)).toBeUndefined();
});
