import type { BuyerPayment, InvoiceRecord } from '@/core/records';

import { invoiceFacts, isSettled, quoteFacts, requestsFor } from './facts';

const card = (amount: number | string): BuyerPayment => ({ amount, is_payout_payment: 1 });
const transfer = (amount: number): BuyerPayment => ({ amount, is_payout_payment: 0, item: 'Transfer' });

/** With what the second part asks for. */
const second = (amount: number): Partial<InvoiceRecord> => ({
  invoice_details: [
    { item: 'First', is_approved: 0 },
    { item: 'Second', amount, is_approved: null },
  ],
});

const invoice = (payments?: BuyerPayment[], more: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id: 44,
  order_id: 57,
  invoice_number: 57,
  invoice_count: 2,
  total: 1000,
  qly_total: '200.00',
  artist_total: 800,
  buyer_payment_list: payments && JSON.stringify(payments),
  ...second(600),
  ...more,
});

type Expected = [clientBalance: string, rows: string[], requests: string[]];

test.each<[string, InvoiceRecord, Expected]>([
  ['nothing', invoice(), ['1000.00', [], []]],
  ['a part by card', invoice([card('400')]), ['600.00', ['First'], ['release', 'balance']]],
  ['all but a cent', invoice([card(999.99)], second(0.01)), ['0.01', ['First'], ['release', 'balance']]],
  ['a little too much', invoice([card(1000.004)]), ['0.00', ['First'], ['release']]],
  ['a cent too much', invoice([card(1000.01)]), ['0.00', ['First'], ['release']]],
  ['two cents too much', invoice([card(1000.02)]), ['-0.02', ['First'], ['release']]],
  [
    'by transfer',
    invoice([transfer(400)], { invoice_details: [{ is_approved: null }] }),
    ['600.00', ['Transfer'], []],
  ],
  [
    'both ways',
    invoice([transfer(1), card(1)], second(998)),
    ['998.00', ['First', 'Transfer'], ['release', 'balance']],
  ],
  // The part that came by transfer stands there like an open one.
  [
    'the second part by transfer',
    invoice([card(400), transfer(500)]),
    ['100.00', ['First', 'Transfer'], ['release']],
  ],
])('the client has paid %s', (_, its, [clientBalance, rows, requests]) => {
  const { payments } = invoiceFacts(its, 'AUD');
  expect(payments?.clientBalance).toBe(clientBalance);
  expect(payments?.client.map(({ item }) => item)).toEqual(rows);
  const possible = Object.entries(requestsFor(its)).filter(([, request]) => request);
  expect(possible.map(([name]) => name)).toEqual(requests);
});

test('every payout counts, only sent ones are rows, and money ties an invoice down', () => {
  const payouts = [
    { amount: 300 },
    { amount: '200.004', is_approved: 0 },
    { amount: 300, is_approved: null },
  ];
  const its = invoice(undefined, { payment_detail: JSON.stringify(payouts) });
  expect(invoiceFacts(its, 'AUD').payments).toMatchObject({
    artistBalance: '0.00',
    payouts: [{ amount: 300 }],
  });
  const open = [invoice(), invoice([]), invoice([], { payment_detail: '[]' })];
  expect([its, invoice([card(1)]), ...open].map(isSettled)).toEqual([true, true, false, false, false]);
});

test("a card shows the document's own currency, else the seller's, and leaves out what isn't known", () => {
  const quote = { id: 7, order_id: 57, quote_count: 2, total: 1234.5, qly_total: null, artist_total: '' };
  const facts = { title: 'Quote Id - 57-2', total: '1234.50', cut: '', payable: '' };
  expect(quoteFacts(quote, 'AUD')).toEqual({ ...facts, currency: 'AUD' });
  expect(quoteFacts({ ...quote, currency: 'USD' }, 'AUD')).toEqual({ ...facts, currency: 'USD' });
  expect(invoiceFacts(invoice(), '').title).toBe('Invoice Id - 57-2');
});
