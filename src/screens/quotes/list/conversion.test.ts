import type { InvoiceRecord, QuoteRecord } from '@/core/records';

import { invoiceFrom } from './conversion';

const quote: QuoteRecord = {
  id: 72,
  order_id: 57,
  quote_count: 2,
  quote_to: 'Studio',
  currency: 'AUD',
  created_at: '2022-05-01 10:00:00',
  seller_id: 9,
  user_id: 3,
  seller_country: 'Australia',
  seller_commission: 18,
  is_seller_gst_register: 1,
  tax: 10,
  tax_type: 'gst',
};
const details = {
  id: 71,
  to: 'Another',
  items: [
    { item: 'Other', quote_count: 1 },
    { item: 'Wall', amount: 150, quote_count: 2, detail_quote_date: '2022-05-01' },
  ],
  payments: [{ item: 'All', amount: 165, quote_count: 2, detail_quote_date: '2022-05-01' }],
};
const around = {
  orderId: 57,
  seller: { seller_id: 9, country_id: 2 },
  details,
  invoices: [],
  first: undefined,
};

test('a quote becomes the first invoice of its order, line by line', () => {
  const asInvoice = { invoice_count: 1, detail_invoice_date: '2022-05-01', err: {} };
  expect(invoiceFrom(quote, around)).toEqual({
    count: 1,
    first: undefined,
    common: {
      order_id: 57,
      seller_id: 9,
      user_id: 3,
      is_seller_gst_register: 'yes',
      seller_commission: 18,
    },
    fixed: { currency: 'AUD', seller_country: 'australia', tax: 10, tax_type: 'GST' },
    date: '2022-05-01 10:00:00',
    to: 'Studio',
    items: [{ ...details.items[1], ...asInvoice }],
    payments: [{ ...details.payments[0], ...asInvoice }],
  });
});

test('or the next one, and without GST when the seller lives abroad', () => {
  const invoices = [1, 3].map((count): InvoiceRecord => ({ id: count, order_id: 57, invoice_count: count }));
  const seller = { seller_id: 9, country_id: 1 };
  expect(invoiceFrom(quote, { ...around, invoices, first: 44, seller })).toMatchObject({
    count: 4,
    first: 44,
    fixed: { tax: 0, tax_type: 'none' },
    items: [{ invoice_count: 4 }],
  });
});
