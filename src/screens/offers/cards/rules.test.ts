import type { Offer } from '@/core/records';

import { factsOf } from './rules';

const escrow = (amount: number) => ({ amount, is_payout_payment: '1' });
const transfer = (amount: number) => ({ amount, is_payout_payment: 0, item: 'Transfer' });
const parts: Offer['offer_deposits'] = [
  { item: 'First', is_approved: 1 },
  { item: 'Second', is_approved: null },
  { item: 'Third', is_approved: 0 },
  { item: 'Fourth' },
];
const offer = (fields: Offer): Offer => ({
  offer_number: 512,
  offer_count: 2,
  total: 1234.5,
  qly_total: 246.9,
  artist_total: '987.60',
  offer_deposits: parts,
  ...fields,
});
const payments = (fields: Offer) => factsOf(offer(fields), 'AUD').payments!;

test.each<[string, object[] | undefined, (string | null | undefined)[]]>([
  ['nothing', undefined, []],
  ['through escrow', [escrow(5)], ['First', 'Third']],
  ['by transfer', [transfer(5)], ['Transfer']],
  ['both ways', [transfer(5), escrow(5)], ['First', 'Third', 'Transfer']],
])('payments of a client who paid %s', (_, paid, expected) => {
  const { client } = payments({ buyer_payment_list: paid && JSON.stringify(paid) });
  expect(client.map(({ item }) => item)).toEqual(expected);
});

test('what was paid and paid out is taken off, a stray cent is nothing, and only sent payouts are rows', () => {
  expect(payments({})).toMatchObject({ clientBalance: '1234.50', artistBalance: '987.60', isPaid: false });
  const settled = payments({
    buyer_payment_list: JSON.stringify([escrow(1000), transfer(234.49)]),
    payment_detail: '[{"amount":1}]',
    payment_detail_new: '[{"amount":900,"is_approved":1},{"amount":"87.61","is_approved":0}]',
  });
  expect(settled).toMatchObject({ clientBalance: '0.00', artistBalance: '0.00', isPaid: true });
  expect(settled.payouts.map(({ amount }) => amount)).toEqual([900]);
});

test("an offer is shown in its own currency, else in the seller's", () => {
  expect(factsOf(offer({ currency: '', qly_total: null }), 'AUD')).toMatchObject({
    title: 'Offer - 512-2',
    currency: 'AUD',
    total: '1,234.50',
    cut: '',
    payable: '987.60',
  });
  expect(factsOf(offer({ currency: 'USD' }), 'AUD').currency).toBe('USD');
});
