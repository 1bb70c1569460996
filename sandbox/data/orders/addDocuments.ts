/*
 * Turns the seeds of offers, quotes and invoices into rows, and their paid parts into payments.
 * Both addOffer and addDocument go through priced, which works out the total and fits the parts to
 * it. addPayments then matches each part to its deposit row by index, so the two lists must keep
 * the same order. Offers hand lines for the conversation back to the caller, while older documents
 * are only stored.
 */
import type { Data } from '..';
import { cents, decimal, sum } from '../../money';
import type { Account } from '../accounts';
import { totals, type DocumentRow, type Invoice, type Quote } from '../documents';
import { paymentNotice, wayOf, type Payment } from '../payments';

import type { Order } from './order';
import type { DocumentSeed, Line, OfferSeed } from './seed';

interface Context {
  data: Data;
  account: Account;
  order: Order;
  at: (hours: number) => string;
}

/**
 * Amounts are stored as text with two decimals. Each call draws an id, so the order of calls
 * decides the numbering.
 */
const partOf = ({ data }: Context, item: string, amount: number, more: object): DocumentRow => ({
  invoice_detail_id: data.nextId(),
  item,
  amount: amount.toFixed(2),
  ...more,
});

/**
 * Starts without GST, which priced overrides where the seed asks for it. A commission of 0 stays
 * 0, because only a missing one becomes 20.
 */
const common = ({ data, account: { record }, order }: Context) => ({
  id: data.nextId(),
  order_id: order.order_id,
  seller_id: record.seller_id,
  user_id: order.user_id,
  currency: record.currency ?? 'AUD',
  seller_commission: order.order_commission ?? 20,
  seller_country: (record.country_name ?? '').toLowerCase(),
  is_seller_gst_register: 0 as const,
  tax: 0,
  tax_type: 'none',
});

/** Adds the payments of those parts that have any, and gives the notices about them. */
function addPayments(
  { data, account: { record }, order, at }: Context,
  seed: DocumentSeed,
  count: number,
  deposits: DocumentRow[],
): Line[] {
  const notices: Line[] = [];
  // The two last entries are hours after the order was created. ['Deposit Required', 720,
  // 'released', 48, 300] was paid at hour 48 and released at hour 300. Without an hour, the part
  // counts as paid when the document was made.
  seed.parts.forEach(([item, amount, state = 'open', paid = seed.at, released], index) => {
    if (state === 'open') return;
    const throughEscrow = state !== 'transferred';
    const payment: Payment = {
      id: data.nextId(),
      order_id: order.order_id,
      seller_id: record.seller_id,
      count,
      invoice_detail_id: deposits[index].invoice_detail_id ?? null,
      item,
      amount,
      currency: seed.currency ?? record.currency ?? 'AUD',
      ...wayOf(data, throughEscrow, `${order.order_id}-${count}_${index + 1}`),
      is_approved: state === 'held' ? 0 : state === 'released' ? 1 : null,
      payment_date: at(paid),
      approved_at: released === undefined ? null : at(released),
    };
    data.payments.push(payment);
    const { first_name } = order;
    // The payment may be released by now, but this notice tells of the moment it was paid, so it
    // is written as still held.
    if (throughEscrow) notices.push([paid, ...paymentNotice(first_name, { ...payment, is_approved: 0 })]);
    // A released part thus gives two notices, a held one just the first. A transferred part gives
    // this one alone, at the hour of payment.
    if (state !== 'held') notices.push([released ?? paid, ...paymentNotice(first_name, payment)]);
  });
  return notices;
}

/** With GST the parts grow along with the total, to the cent. */
function grown(parts: OfferSeed['parts'], total: number): OfferSeed['parts'] {
  // For parts of 720, 680 and 1000 and a total of 2640 the factor is 1.1, which gives 792, 748 and
  // 1100.
  const factor = decimal(total).div(sum(parts.map(([, amount]) => amount)));
  let left = decimal(total);
  return parts.map(([label, amount, ...more], index) => {
    // The last part takes what is left instead of its own share, so rounding can't make the sum
    // differ from the total.
    const part = cents(index === parts.length - 1 ? left : factor.times(amount));
    left = left.minus(part);
    return [label, part, ...more];
  });
}

/** The lines and parts of a document, with the GST that it adds, if any. */
function priced(context: Context, planned: DocumentSeed, more: object) {
  const { gst, currency } = planned;
  const plain = { ...common(context), ...(currency ? { currency } : {}) };
  // Any kind of GST other than 'registered' leaves the flag at 0, and totals then taxes only the
  // commission.
  const document = gst
    ? ({ ...plain, tax: 10, tax_type: 'GST', is_seller_gst_register: gst === 'registered' ? 1 : 0 } as const)
    : plain;
  const items = planned.items.map(([item, amount]) => partOf(context, item, amount, more));
  // Needs the finished items, as the total is worked out from them. The deposits below and the
  // payments later use these grown parts, while the items keep their planned amounts.
  const seed = { ...planned, parts: grown(planned.parts, totals(document, items).total) };
  const deposits = seed.parts.map(([label, amount]) => partOf(context, label, amount, more));
  return { document, items, deposits, seed };
}

export function addOffer(context: Context, planned: OfferSeed, offer_count: number): Line[] {
  const { data, order, at } = context;
  const draft = planned.draft ? 1 : 0;
  const more = { offer_count, detail_offer_date: at(planned.at).slice(0, 10), is_make_an_offer: 1, draft };
  const { document, items: offer_items, deposits: offer_deposits, seed } = priced(context, planned, more);
  // Later offers of an order share the master ids of its first one, so new ids are drawn only when
  // none is found.
  const first = data.offers.find(({ order_id }) => order_id === order.order_id);
  data.offers.push({
    ...document,
    offer_count,
    offer_to: [order.first_name, order.last_name].join(' ').trim(),
    offer_date: at(seed.at),
    commission_set_by_admin: 0,
    stripe_version_method: 'v3',
    draft,
    invoice_master_id: first?.invoice_master_id ?? data.nextId(),
    quote_master_id: first?.quote_master_id ?? data.nextId(),
    offer_items,
    offer_deposits,
  });
  // A draft is stored like any offer but leaves no trace in the conversation and gets no payments,
  // whatever its parts say.
  if (draft) return [];
  const key = `${order.order_id}-${offer_count}`;
  return [
    [seed.at, 'offer-in-conversation', `Offer ${key}`, { offer_id: key }],
    ...addPayments(context, seed, offer_count, offer_deposits),
  ];
}

/** A quote or an invoice of an older order. These say nothing in the conversation. */
export function addDocument(
  context: Context,
  kind: 'quote' | 'invoice',
  planned: DocumentSeed,
  count: number,
) {
  const { data, order, at } = context;
  const more = { [`${kind}_count`]: count, [`detail_${kind}_date`]: at(planned.at).slice(0, 10) };
  const { document, items, deposits, seed } = priced(context, planned, more);
  // The keys depend on the kind, for instance quote_items or invoice_items. TypeScript can't
  // follow that, hence the casts below.
  const row = {
    ...document,
    created_at: at(seed.at),
    stripe_version_method: null,
    [`${kind}_count`]: count,
    [`${kind}_to`]: [order.first_name, order.last_name].join(' ').trim(),
    [`${kind}_items`]: items,
    [`${kind}_deposits`]: deposits,
  };
  if (kind === 'quote') data.quotes.push(row as unknown as Quote);
  else {
    // Payments come from invoices only; a quote's part states have no effect. The notices that
    // addPayments returns are dropped here.
    data.invoices.push(row as unknown as Invoice);
    addPayments(context, seed, count, deposits);
  }
}
