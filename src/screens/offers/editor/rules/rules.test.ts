import { offer, readAs, type Offer, type OrderDetails, type SellerDetails } from '@/core/records';
import { amountText } from '@/domain/money';
import {
  addLine,
  addPayment,
  answerGst,
  chooseCurrency,
  closeEntry,
  labelPayment,
  openEntry,
  removeLine,
  removePayment,
  saveEntry,
  sharePayment,
  takeAllPayments,
  typeEntry,
  typePayment,
  priceOf,
  type Written,
} from '@/screens/documents/rules';

import { openOffer, withPaid, withSeed } from './open';
import { bodyOf, changeOf, problemOf } from './saving';
import { termsOf, type Records } from './terms';

const now = new Date(2026, 4, 7, 9, 30);

const australian: SellerDetails = { seller_id: 9, country_id: 2, subscription_role: 1 };
const american: SellerDetails = { seller_id: 9, country_id: 1, subscription_role: 1 };
const order: OrderDetails = { order_id: 57, user_id: 3, seller_id: 9, order_status: 2, has_old_invoice: 0 };

const saved: Offer = {
  order_id: 57,
  offer_count: 2,
  offer_to: 'Studio Lane',
  offer_date: '2026-01-02T03:04:05.000Z',
  currency: 'AUD',
  tax: 10,
  is_seller_gst_register: 1,
  seller_commission: 15,
  invoice_master_id: 70,
  quote_master_id: 80,
  offer_items: [
    { invoice_detail_id: 1, item: 'Wall', amount: '600.00', detail_offer_date: '2026-01-02', draft: 1 },
    { invoice_detail_id: 2, item: 'Paint', amount: 400, detail_offer_date: '2026-01-02', draft: 1 },
  ],
  offer_deposits: [
    {
      invoice_detail_id: 3,
      item: 'Deposit',
      amount: '440',
      detail_offer_date: '2026-01-02',
      is_approved: null,
    },
    { invoice_detail_id: 4, item: 'Rest', amount: '660', detail_offer_date: '2026-01-02', is_approved: null },
  ],
};

const records = (changes: Partial<Records> = {}): Records => ({
  order,
  offers: [],
  seller: australian,
  summary: {
    commission: 20,
    user_first: 'Hannah',
    user_last: 'Lane',
    currency: 'AUD',
    seller_country: 'Australia',
  },
  ...changes,
});

function opened(changes: Partial<Records> = {}, count?: number) {
  const its = records(changes);
  const terms = termsOf(its, count);
  return { records: its, terms, written: openOffer(terms, its) };
}

const sums = ({ payments }: Written) =>
  payments.map(({ amount, amountPercentage }) => `${amount} ${Number(amountPercentage.toFixed(2))}%`);

const done = (changed: Written | string) => {
  if (typeof changed === 'string') throw new Error(changed);
  return changed;
};

describe('what an offer begins with', () => {
  test('the first one', () => {
    const { written, terms } = opened();
    expect(terms.number).toBe(1);
    expect(written).toMatchObject({ to: 'Hannah Lane', currency: 'AUD', isGstRegistered: false, lines: [] });
    expect(written.payments.map(({ item }) => item)).toEqual(['Deposit Required', 'Remaining Amount']);
    expect(sums(written)).toEqual(['0.00 0%', '0.00 0%']);
  });

  test('a further one takes after the first', () => {
    const first = { ...saved, offer_count: 1, currency: 'USD' };
    const { written, terms } = opened({ offers: [first, { ...saved, offer_count: 3 }] });
    expect(terms.number).toBe(4);
    expect(written).toMatchObject({ to: 'Studio Lane', currency: 'USD', isGstRegistered: true, lines: [] });
  });

  test('an edited one, whatever its place in the list', () => {
    const { written, terms } = opened(
      { offers: [{ ...saved, offer_count: 1, offer_to: 'Other' }, saved] },
      2,
    );
    expect(terms.number).toBe(2);
    expect(written.to).toBe('Studio Lane');
    expect(amountText(priceOf(written, terms).total)).toBe('1100.00');
    // Without GST of their own, the client pays that on the commission.
    const untaxed = opened({ offers: [{ ...saved, is_seller_gst_register: 0 }] }, 2);
    expect(amountText(priceOf(untaxed.written, untaxed.terms).total)).toBe('1020.00');
    expect(sums(written)).toEqual(['440.00 40%', '660.00 60%']);
  });

  test('one whose words came as numbers', () => {
    const numbers = { offer_to: 42, offer_items: [{ item: 2024, amount: 100 }] };
    const { written, terms } = opened({ offers: [readAs(offer, { ...saved, ...numbers })] }, 2);
    expect(written).toMatchObject({ to: '42', lines: [{ item: '2024' }] });
    expect(problemOf(labelPayment(written, 0, ''), priceOf(written, terms))).toMatch(/^Please Fill in/);
  });

  test('the figures of the price calculator', () => {
    const { written, terms } = opened({ seller: american });
    const seeded = withSeed(written, { amount: '1234.5', title: 'Mural', currency: 'USD' }, terms);
    expect(seeded.currency).toBe('USD');
    expect(seeded.lines).toMatchObject([{ item: 'Mural', amount: '1234.50' }]);
    expect(sums(seeded)).toEqual(['617.25 50%', '617.25 50%']);

    const again = withSeed(seeded, { amount: '1000.00', title: 'Mural' }, terms);
    expect(again.lines).toMatchObject([{ item: 'Mural', amount: '1000.00' }]);
    expect(sums(again)).toEqual(['500.00 50%', '500.00 50%']);

    const divided = sharePayment(again, again.payments[0].key, 30, terms);
    const priced = withSeed(divided, { amount: '2000.00', title: 'Mural' }, terms);
    expect(sums(priced)).toEqual(['600.00 30%', '1400.00 70%']);
  });
});

test.each<[string, Partial<Records>, number | undefined, string, number]>([
  ['slabs', {}, undefined, 'AUD', 12.5],
  ['other slabs', { seller: american }, undefined, 'USD', 10.63],
  ['a currency without slabs', { seller: american }, undefined, 'EUR', 20],
  ['pay as you go', { seller: { ...american, subscription_role: 3 } }, undefined, 'USD', 20],
  ['set by an administrator', { order: { ...order, commission_set_by_admin: 1 } }, undefined, 'AUD', 20],
  ['no word on old invoices', { order: { ...order, has_old_invoice: null } }, undefined, 'AUD', 20],
  [
    'a fixed percent that was saved',
    { order: { ...order, has_old_invoice: null }, offers: [saved] },
    2,
    'AUD',
    15,
  ],
  [
    'old invoices keep to the first offer',
    {
      order: { ...order, has_old_invoice: 1 },
      offers: [{ ...saved, offer_count: 1, commission: 18 }, saved],
    },
    2,
    'AUD',
    18,
  ],
])('commission on 40,000: %s', (_, changes, count, currency, percent) => {
  const { terms, written, records: its } = opened(changes, count);
  const lines = [{ key: 1, item: 'Mural', amount: '40000.00', record: {} }];
  const dear = { ...written, currency, lines };
  expect(priceOf(dear, terms).commissionPercent).toBe(percent);
  expect(bodyOf({ written: dear, terms, records: its, now }).seller_commission).toBe(percent);
});

describe('lines', () => {
  test('are added and changed by the dialog', () => {
    const { terms, written } = opened();
    let now = openEntry(written);
    expect(saveEntry(typeEntry(now, { item: 'Wall' }), terms)).toBe('All Fields Are Mandatory');
    expect(saveEntry(typeEntry(now, { item: ' ', amount: '5' }), terms)).toBe('All Fields Are Mandatory');
    expect(saveEntry(typeEntry(now, { item: 'Wall', amount: '5 m' }), terms)).toBe(
      'Please enter a valid amount',
    );
    const wall = done(saveEntry(typeEntry(now, { item: 'Wall', amount: '1.250' }), terms));
    expect(wall.lines).toMatchObject([{ amount: '1250.00' }]);
    now = done(saveEntry(typeEntry(now, { item: 'Wall', amount: '1.000,5' }), terms));
    expect(now).toMatchObject({ entry: undefined, lines: [{ item: 'Wall', amount: '1000.50' }] });

    const [{ key }] = now.lines;
    expect(openEntry(now, key).entry).toEqual({ key, item: 'Wall', amount: '1000.50' });
    now = done(saveEntry(typeEntry(openEntry(now, key), { amount: '' }), terms));
    expect(now.lines).toMatchObject([{ item: 'Wall', amount: '0.00' }]);
    now = done(
      saveEntry(typeEntry(openEntry(closeEntry(openEntry(now, key))), { item: 'Paint', amount: '1' }), terms),
    );
    expect(now.lines.map(({ item }) => item)).toEqual(['Wall', 'Paint']);
  });

  test('leave the payments their shares, and what the server has is kept when it is removed', () => {
    const { terms, written } = opened({ offers: [saved] }, 2);
    const more = addLine(written, 'Lift', '200', terms);
    expect(sums(more)).toEqual(['528.00 40%', '792.00 60%']);
    const less = removeLine(removeLine(more, more.lines[2].key, terms), more.lines[0].key, terms);
    expect(less.removedLines).toMatchObject([{ invoice_detail_id: 1, is_deleted: 1 }]);
    expect(sums(less)).toEqual(['176.00 40%', '264.00 60%']);
  });
});

test('the GST answer, a currency and a further payment leave it to the seller to divide the total anew', () => {
  const { terms, written } = opened({ offers: [saved] }, 2);
  const open = ['0.00 0%', '0.00 0%'];
  expect(sums(answerGst(written, false, terms))).toEqual(open);
  expect(sums(chooseCurrency(written, 'USD', terms))).toEqual(open);
  expect(sums(addPayment(written, terms))).toEqual([...open, '0.00 0%']);
  expect(sums(answerGst(written, true, terms))).toEqual(sums(written));
  expect(sums(chooseCurrency(written, 'AUD', terms))).toEqual(sums(written));
  const empty = { ...written, lines: [] };
  expect(sums(chooseCurrency(empty, 'USD', terms))).toEqual(sums(empty));
  const one = removePayment(written, written.payments[0].key, terms);
  expect(sums(one)).toEqual(['0.00 0%']);
  expect(one.removedPayments).toMatchObject([{ invoice_detail_id: 3, is_deleted: 1 }]);
});

test('a save takes what still has the keyboard, or says what is wrong with it', () => {
  const { terms, written } = opened({ offers: [saved] }, 2);
  const [first, second] = written.payments.map(({ key }) => key);
  expect(sums(done(takeAllPayments(typePayment(written, second, '100'), terms)))).toEqual([
    '1000.00 90.91%',
    '100.00 9.09%',
  ]);
  expect(takeAllPayments(typePayment(written, first, '5000'), terms)).toBe(
    'Amount cannot be greater than total',
  );
});

test('what the client pays meanwhile stays, even if the seller has removed it', () => {
  const { terms, written } = opened({ offers: [saved] }, 2);
  const [deposit, rest] = saved.offer_deposits!;
  const { terms: paid } = opened(
    {
      offers: [
        {
          ...saved,
          offer_deposits: [{ ...deposit, is_approved: 0 }, rest],
          buyer_payment_list: JSON.stringify([{ amount: 440, is_approved: 0, is_payout_payment: 1 }]),
        },
      ],
    },
    2,
  );
  const changed = sharePayment(written, written.payments[0].key, 10, terms);
  expect(withPaid(changed, terms)).toBe(changed);
  expect(sums(withPaid(changed, paid))).toEqual(['440.00 40%', '660.00 60%']);
  const removed = withPaid(removePayment(written, written.payments[0].key, terms), paid);
  expect(sums(removed)).toEqual(['440.00 40%', '660.00 60%']);
  expect(removed.removedPayments).toEqual([]);
  expect(withPaid(removed, paid)).toBe(removed);

  const dearer = addLine(written, 'Lift', '200', terms);
  const other = chooseCurrency(answerGst(dearer, false, terms), 'USD', terms);
  const tied = withPaid(other, paid);
  expect(tied).toMatchObject({ currency: 'AUD', isGstRegistered: true });
  expect(sums(tied)).toEqual(['440.00 33.33%', '880.00 66.67%']);
});

test.each<[string, Offer, boolean, string | undefined]>([
  ['nothing has happened', {}, true, undefined],
  ['it is with the client, and goes there again', { offer_deposits: [{ draft: 0 }] }, false, undefined],
  [
    'it is with the client, and was to stay a draft',
    { offer_deposits: [{ draft: 0 }] },
    true,
    'has this offer',
  ],
  ['they have paid', { buyer_payment_list: '[{"is_payout_payment":1}]' }, false, 'Please check the offer'],
])('before a change is sent: %s', (_, meanwhile, isDraft, reason) => {
  const { terms, written } = opened({ offers: [saved] }, 2);
  const { terms: newest } = opened({ offers: [{ ...saved, ...meanwhile }] }, 2);
  const changed = { ...addLine(written, 'Lift', '100', terms), isDraft };
  const sent = changeOf(changed, newest, terms);
  if (reason) expect(sent).toContain(reason);
  else expect(sent).toMatchObject({ lines: changed.lines, payments: changed.payments });
});

test('what keeps an offer from being saved', () => {
  const { terms, written } = opened();
  const problem = (its: Written) => problemOf(its, priceOf(its, terms));
  const FILL_IN = 'Please Fill in all the fields to save Offer';
  const UNEQUAL = 'Payment Instructions amount and total offer amount must be the same!';
  const [deposit] = written.payments.map(({ key }) => key);

  expect(problem(written)).toBe('Please make sure offer amount is not zero.');
  const priced = addLine(written, 'Wall', '1000', terms);
  expect(problem(priced)).toBe(FILL_IN);
  const good = sharePayment(priced, deposit, 30, terms);
  expect(problem(good)).toBeUndefined();
  expect(problem({ ...good, to: ' ' })).toBe(FILL_IN);
  expect(problem(labelPayment(good, deposit, ''))).toBe(FILL_IN);
  expect(problem({ ...good, payments: good.payments.map((row) => ({ ...row, amount: '333.33' })) })).toBe(
    UNEQUAL,
  );
  const paid = { ...good.payments[0], is_approved: 1 as const, amount: '2000.00' };
  expect(problem({ ...good, payments: [paid, { ...good.payments[1], amountPercentage: 0 }] })).toBe(UNEQUAL);
});

describe('what the server is sent', () => {
  const sent = (changes: Partial<Records>, count?: number, change = (written: Written) => written) => {
    const { written, ...rest } = opened(changes, count);
    return bodyOf({ ...rest, written: { ...change(written), isDraft: false }, now });
  };

  test('for a new offer', () => {
    const { terms } = opened();
    const body = sent({}, undefined, (written) => addLine(written, 'Wall', '1000', terms));
    expect(body).toMatchObject({
      seller_id: 9,
      user_id: 3,
      order_id: 57,
      offer_date: now.toISOString(),
      offer_to: 'Hannah Lane',
      tax: 10,
      tax_type: 'GST',
      is_seller_gst_register: 'no',
      seller_country: 'australia',
      draft: 0,
      is_make_an_offer: 1,
      is_currency_change: false,
      offer_items: [
        {
          item: 'Wall',
          amount: '1000.00',
          offer_count: 1,
          detail_offer_date: '2026-05-07',
          invoice_detail_id: null,
        },
      ],
      offer_deposits: [{ deposit_order: 1 }, { deposit_order: 2 }],
    });
    for (const field of ['invoice_master_id', 'offer_no', 'paid']) expect(body).not.toHaveProperty(field);
    expect(sent({ offers: [saved] })).toMatchObject({ invoice_master_id: 70, quote_master_id: 80 });
  });

  test('from abroad there is no GST, whatever the offer says', () => {
    const body = sent({ seller: american, offers: [saved] }, 2, (written) => ({
      ...written,
      currency: 'USD',
    }));
    expect(body).toMatchObject({
      tax: 0,
      tax_type: 'none',
      is_seller_gst_register: 'no',
      is_currency_change: true,
    });
  });

  test('for an edit, with what was removed and what was paid', () => {
    const edit = (has_old_invoice: 0 | 1, payment: object) => {
      const changes = {
        order: { ...order, has_old_invoice },
        offers: [{ ...saved, buyer_payment_list: JSON.stringify([payment]) }],
      };
      const { terms } = opened(changes, 2);
      return sent(changes, 2, (written) => removeLine(written, 0, terms));
    };
    const body = edit(0, { is_payout_payment: '1' });
    expect(body).toMatchObject({ offer_no: 57, offer_date: saved.offer_date, paid: true });
    expect(body.offer_items).toMatchObject([
      { invoice_detail_id: 2 },
      { invoice_detail_id: 1, is_deleted: 1 },
    ]);
    expect(edit(1, { is_payout_payment: 0 }).offer_items).toHaveLength(1);
    expect(edit(1, { is_payout_payment: 0 })).not.toHaveProperty('paid');
  });
});
