import type { InvoiceRecord, QuoteRecord } from '@/core/records';
import { amountText } from '@/domain/money';
import {
  addLine,
  addPayment,
  answerGst,
  labelPayment,
  openEntry,
  priceOf,
  removeLine,
  removePayment,
  saveEntry,
  sharePayment,
  takeAllPayments,
  typeEntry,
  typePayment,
  type Changed,
  type Written,
} from '@/screens/documents/rules';

import type { OlderKind } from '../kinds';

import { documentsOf } from './documentsOf';
import { openDocument } from './open';
import { documentOf, problemOf } from './saving';
import { termsOf, type Records } from './terms';

const now = new Date(2026, 4, 7, 9, 30);

const quote = (quote_count: number, more: Partial<QuoteRecord> = {}): QuoteRecord => ({
  id: 70 + quote_count,
  order_id: 57,
  quote_count,
  ...more,
});

const records = (changes: Partial<Records> = {}): Records => ({
  order: { order_id: 57, user_id: 3, seller_id: 9, order_status: 2 },
  seller: { seller_id: 9, country_id: 2, currency: 'AUD' },
  summary: {
    commission: 20,
    user_id: 3,
    user_first: 'Hannah',
    user_last: 'Lane',
    currency: 'AUD',
    seller_country: 'Australia',
  },
  listed: [],
  ...changes,
});

const abroad = { seller: { seller_id: 9, country_id: 1 } };

function opened(changes: Partial<Records> = {}, count?: number, kind: OlderKind = 'quote') {
  const its = records(changes);
  const terms = termsOf(kind, its, count);
  return { records: its, terms, written: openDocument(terms, its, now) };
}

const done = (changed: Changed) => {
  if (typeof changed === 'string') throw new Error(changed);
  return changed;
};

const sums = ({ payments }: Written) =>
  payments.map(({ amount, amountPercentage }) => `${amount} ${Number(amountPercentage.toFixed(2))}%`);

type Figures = [gst: string, total: string, cut: string, payable: string];

test.each<[string, Partial<Records>, boolean, string, number, Figures]>([
  ['abroad', abroad, true, '1000', 20, ['0.00', '1000.00', '200.00', '800.00']],
  ['registered', {}, true, '1000', 20, ['100.00', '1100.00', '220.00', '880.00']],
  ['not registered', {}, false, '1000', 20, ['20.00', '1020.00', '220.00', '800.00']],
  ['half cents', {}, false, '100.30', 20, ['2.01', '102.31', '22.07', '80.24']],
  ['half cents, registered', {}, true, '100.30', 20, ['10.03', '110.33', '22.07', '88.26']],
  ['the commission of the order', {}, true, '999.99', 18, ['100.00', '1099.99', '198.00', '901.99']],
  ['also on a high price', {}, false, '40000', 20, ['800.00', '40800.00', '8800.00', '32000.00']],
])('what a quote comes to: %s', (_, changes, isRegistered, amount, commission, expected) => {
  const { summary } = records();
  const { terms, written } = opened({ summary: { ...summary, commission }, ...changes });
  const priced = { ...addLine(written, 'Wall', amount, terms), isGstRegistered: isRegistered };
  const { gst, total, commission: cut, payable } = priceOf(priced, terms);
  expect([gst, total, cut, payable].map(amountText)).toEqual(expected);
});

describe('the payments', () => {
  const { terms, written } = opened(abroad);
  const [first, second] = written.payments.map(({ key }) => key);
  const priced = addLine(written, 'Wall', '1000', terms);
  const one = removePayment(priced, second, terms);
  const three = sharePayment(addPayment(priced, terms), first, 40, terms);
  const third = three.payments[2].key;
  const typed = (its: Written, key: number, text: string) =>
    takeAllPayments(typePayment(its, key, text), terms);

  test.each<[string, Changed, string[] | string]>([
    [
      'of two, the other follows a percentage',
      sharePayment(priced, first, 30, terms),
      ['300.00 30%', '700.00 70%'],
    ],
    ['and an amount', typed(priced, second, '300'), ['700.00 70%', '300.00 30%']],
    ['the total is refused as an amount', typed(one, first, '1000'), 'Amount cannot be greater than total'],
    ['not as a percentage', sharePayment(one, first, 100, terms), ['1000.00 100%']],
    ['an emptied amount is nothing', typed(priced, first, ''), ['0.00 0%', '1000.00 100%']],
    ['of three, no percentage goes beyond', sharePayment(three, third, 65, terms), sums(three)],
    [
      'nor an amount, which is told',
      typed(three, third, '600.01'),
      'Payment Instructions amount and total quote amount must be the same!',
    ],
    ['what is left can be taken', typed(three, third, '600'), ['400.00 40%', '0.00 0%', '600.00 60%']],
  ])('%s', (_, changed, expected) => {
    expect(typeof changed === 'string' ? changed : sums(changed)).toEqual(expected);
  });

  test('are cleared by every change of the price or of themselves', () => {
    const { terms: gst, written: plain } = opened();
    const two = addLine(addLine(plain, 'Wall', '600', gst), 'Paint', '400', gst);
    const shared = sharePayment(two, first, 50, gst);
    const open = ['0.00 0%', '0.00 0%'];
    expect(sums(shared)).toEqual(['510.00 50%', '510.00 50%']);
    expect(sums(addLine(shared, 'Lift', '50', gst))).toEqual(open);
    expect(sums(removeLine(shared, shared.lines[0].key, gst))).toEqual(open);
    expect(sums(answerGst(shared, true, gst))).toEqual(open);
    expect(sums(addPayment(shared, gst))).toEqual([...open, '0.00 0%']);
    expect(sums(removePayment(shared, first, gst))).toEqual(['0.00 0%']);
    const change = (entry: { item?: string; amount?: string }) =>
      saveEntry(typeEntry(openEntry(shared, shared.lines[0].key), entry), gst);
    expect(sums(done(change({ amount: '1' })))).toEqual(open);
    expect(sums(done(change({ item: 'Fence' })))).toEqual(sums(shared));
  });
});

test('what keeps a document from being saved', () => {
  const { terms, written } = opened(abroad);
  const [first] = written.payments.map(({ key }) => key);
  const problem = (its: Written, kind: OlderKind = 'quote') => problemOf(its, priceOf(its, terms), kind);
  const FILL_IN = 'Please Fill in all the fields to save Quote';

  expect(problem(written)).toBe(FILL_IN);
  const priced = done(saveEntry(typeEntry(openEntry(written), { amount: '100' }), terms));
  expect(priced.lines).toMatchObject([{ item: '', amount: '100.00' }]);
  expect(problem(sharePayment(priced, first, 30, terms))).toBe(FILL_IN);
  const good = sharePayment(addLine(written, 'Wall', '100', terms), first, 30, terms);
  expect(problem(good)).toBeUndefined();
  expect(problem({ ...good, to: ' ' })).toBe(FILL_IN);
  expect(problem(labelPayment(good, first, ''))).toBe(FILL_IN);
  expect(problem(sharePayment(good, first, 100, terms))).toBe(FILL_IN);

  const odd = { ...good, payments: good.payments.map((row) => ({ ...row, amount: '33.33' })) };
  expect(problem(odd, 'invoice')).toBe(
    'Payment Instructions amount and total invoice amount must be the same!',
  );
});

test('only what the client has paid ties an invoice down', () => {
  const listed: InvoiceRecord[] = [1, 2].map((invoice_count) => ({
    id: 80,
    order_id: 57,
    invoice_count,
    buyer_payment_list: invoice_count === 2 ? '[{}]' : null,
  }));
  const details = { id: 80, to: 'Studio', items: [], payments: [] };
  const isSettled = (count: number) =>
    documentsOf('invoice').isSettled(opened({ listed, details }, count, 'invoice'));
  expect([1, 2].map(isSettled)).toEqual([false, true]);
});

describe('what the server is sent', () => {
  test('for the first of an order, and for the next', () => {
    const { written, ...rest } = opened();
    const priced = addLine(written, 'Wall', '1000', rest.terms);
    expect(documentOf({ ...rest, written: priced, now })).toMatchObject({
      count: 1,
      first: '',
      common: {
        order_id: 57,
        seller_id: 9,
        user_id: 3,
        is_seller_gst_register: 'no',
        seller_commission: 20,
      },
      fixed: { currency: 'AUD', seller_country: 'australia', tax: 10, tax_type: 'GST' },
      date: now.toISOString(),
      to: 'Hannah Lane',
      items: [{ item: 'Wall', amount: '1000.00', quote_count: 1, detail_quote_date: '2026-05-07' }],
      payments: [{ item: 'Deposit Required', quote_count: 1 }, { item: 'Remaining Amount' }],
    });
    const next = opened({ ...abroad, listed: [quote(1), quote(3)] });
    expect(documentOf({ ...next, now })).toMatchObject({
      count: 4,
      first: 71,
      fixed: { tax: 0, tax_type: 'none' },
    });
  });

  test('for a change: only its own lines, under its own number and its own GST', () => {
    const invoice: InvoiceRecord = {
      id: 82,
      order_id: 57,
      invoice_count: 2,
      invoice_to: 'Studio',
      is_seller_gst_register: 1,
      tax: 10,
    };
    const details = {
      id: 81,
      to: 'Another',
      tax: 0,
      is_seller_gst_register: 0 as const,
      items: [
        { item: 'Other', amount: 5, invoice_count: 1 },
        { item: 'Wall', amount: '150.00', invoice_count: 2, quote_count: 1, invoice_detail_id: 4 },
      ],
      payments: [{ item: 'All', amount: '165', invoice_count: 2 }],
    };
    const listed = [{ ...invoice, id: 81, invoice_count: 1 }, invoice];
    const { written, ...rest } = opened({ listed, details }, 2, 'invoice');
    expect(amountText(priceOf(written, rest.terms).total)).toBe('165.00');
    expect(sums(written)).toEqual(['165.00 100%']);
    expect(documentOf({ ...rest, written, now })).toMatchObject({
      count: 2,
      first: 81,
      common: { is_seller_gst_register: 'yes' },
      to: 'Studio',
      items: [
        {
          item: 'Wall',
          amount: '150.00',
          invoice_count: 2,
          invoice_detail_id: 4,
          detail_invoice_date: now.toISOString(),
        },
      ],
    });
  });
});
