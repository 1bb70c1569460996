import type { InvoiceRecord, Offer, OrderDetails } from '@/core/records';

import { completionMail } from './mail';

const order = { order_id: 57, seller_first_name: 'Mara', user_email: 'bea@quellary.test' } as OrderDetails;

test('the mail tells for each offer what is left to pay, and how the client has paid', () => {
  const offers: Offer[] = [
    {
      offer_count: 1,
      invoice_master_id: 8,
      total: 200,
      buyer_payment_list: '[{"amount":100,"is_payout_payment":"1"},{"amount":"50","is_payout_payment":0}]',
      offer_deposits: [{ is_approved: 0 }, { is_approved: null }],
    },
    { offer_count: 2, invoice_master_id: 8, total: '80.5', buyer_payment_list: null },
  ];
  expect(completionMail(order, 'Bea', offers)).toEqual({
    artist_name: 'Mara',
    client_name: 'Bea',
    order_id: '57',
    user_email: 'bea@quellary.test',
    total: 200,
    invoice_list_pending_balance: [
      { invoice_id: 8, invoice_count: 1, pending_balance: '50.00', is_payout_payment: 1, is_approved: 0 },
      { invoice_id: 8, invoice_count: 2, pending_balance: '80.50', is_payout_payment: 0, is_approved: null },
    ],
  });
  const invoice: InvoiceRecord = {
    id: 31,
    order_id: 57,
    invoice_count: 3,
    total: 90,
    buyer_payment_list: '[{"amount":"90.00","is_payout_payment":0}]',
    invoice_details: [{ is_approved: null }],
  };
  expect(completionMail(order, 'Bea', [invoice]).invoice_list_pending_balance).toEqual([
    { invoice_id: 31, invoice_count: 3, pending_balance: '0.00', is_payout_payment: 0, is_approved: null },
  ]);
  expect(completionMail(order, 'Bea', [])).toMatchObject({
    total: undefined,
    invoice_list_pending_balance: [],
  });
});
