import { amountText } from '@/domain/money';

import { heldParts, isUnchanged, keyOf, netOf, referenceOf, remainingBalance, type Billed } from './rules';

const unregistered: Billed = { seller_country: 'australia', is_seller_gst_register: 0, tax: 10 };

test.each<[string, number, number, Billed, string]>([
  ['an Australian who isn’t registered for GST', 1000, 20, unregistered, '784.31'],
  ['an older record that doesn’t tell of GST', 1000, 20, { ...unregistered, tax: undefined }, '784.31'],
  ['an offer without GST', 1000, 20, { ...unregistered, tax: 0 }, '800.00'],
  ['a registered one', 1000, 20, { ...unregistered, is_seller_gst_register: 1 }, '800.00'],
  ['one who never said', 1000, 20, { ...unregistered, is_seller_gst_register: null }, '800.00'],
  ['somebody abroad', 1000, 20, { ...unregistered, seller_country: 'united states' }, '800.00'],
  ['half a cent of GST', 1234.5, 12.5, unregistered, '1066.85'],
  ['half a cent of commission', 1234.5, 12.5, {}, '1080.19'],
])('what is left for %s', (_, amount, seller_commission, billed, net) => {
  expect(amountText(netOf({ amount }, { ...billed, seller_commission }))).toBe(net);
});

test('offers and the invoices of older orders are asked about alike', () => {
  const paid = { total: '1500', buyer_payment_list: '[{"amount":"500"},{"amount":250.5}]' };
  const parts = [{ is_approved: null }, { is_approved: 0 as const }, { is_approved: 1 as const }];
  const offer: Billed = {
    ...paid,
    order_id: 7,
    offer_count: 2,
    invoice_master_id: 31,
    offer_deposits: parts,
  };
  const invoice: Billed = { ...paid, order_id: 7, id: 44, invoice_count: 1, invoice_details: parts };
  expect([offer, invoice].map(keyOf)).toEqual([
    { invoice_master_id: 31, invoice_count: 2 },
    { invoice_master_id: 44, invoice_count: 1 },
  ]);
  expect([offer, invoice].map(referenceOf)).toEqual(['7-2', '7-1']);
  expect([offer, invoice].map(heldParts)).toEqual([[parts[1]], [parts[1]]]);
  expect([offer, invoice].map(remainingBalance)).toEqual(['749.50', '749.50']);

  const [, ...released] = parts;
  for (const [billed, field] of [[offer, 'offer_deposits'] as const, [invoice, 'invoice_details'] as const]) {
    const among = (changes: Billed) => isUnchanged(billed, [{ order_id: 7 }, { ...billed, ...changes }]);
    expect(among({ invoice_url: 'made.pdf' })).toBe(true);
    // Links may be signed anew at each load.
    expect(among({ [field]: parts.map((part) => ({ ...part, file_url: 'paid.pdf?2' })) })).toBe(true);
    expect(among({ buyer_payment_list: '[{"amount":1500}]' })).toBe(false);
    expect(among({ [field]: released })).toBe(false);
    expect(isUnchanged(billed, [])).toBe(false);
  }
});
