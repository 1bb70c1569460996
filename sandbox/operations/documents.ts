import { stamp } from '../clock';
import type { Data } from '../data';
import { totals, type DocumentRow, type Invoice, type Quote } from '../data/documents';

import { no, ok, type Call, type Handlers } from './call';
import { gstAnswer, savedParts } from './offers';
import { ownOrder } from './orders';
import { clientPayments, paidParts, payouts } from './payments';

/** Quotes and invoices differ in the word that their fields begin with. */
type Kind = 'quote' | 'invoice';
type Row = Quote | Invoice;

const rowsOf = (data: Data, kind: Kind, orderId: number): Row[] =>
  (kind === 'quote' ? data.quotes : data.invoices).filter(({ order_id }) => order_id === orderId);
const read = (row: Row, kind: Kind, field: 'count' | 'items' | 'deposits' | 'to') =>
  (row as unknown as Record<string, unknown>)[`${kind}_${field}`];
const parts = (row: Row, kind: Kind, field: 'items' | 'deposits') => read(row, kind, field) as DocumentRow[];

function dashboard(call: Call, kind: Kind) {
  const rows = rowsOf(call.data, kind, ownOrder(call, call.params[0]).order_id);
  if (!rows.length) return ok();
  return ok(
    rows.map((row) => {
      const figures = totals(row, parts(row, kind, 'items'));
      if (kind === 'quote') return { ...row, ...figures };
      const payments = call.data.payments.filter(
        ({ order_id, count }) => order_id === row.order_id && count === read(row, kind, 'count'),
      );
      return {
        ...row,
        ...figures,
        invoice_number: row.order_id,
        invoice_details: paidParts(parts(row, kind, 'deposits'), payments),
        buyer_payment_list: clientPayments(payments),
        payment_detail: payouts(payments, row as Invoice, figures),
      };
    }),
  );
}

/** The order's documents of a kind as one: the lines of all of them, each with its count. */
function together(call: Call, kind: Kind) {
  const rows = rowsOf(call.data, kind, ownOrder(call, call.params[0]).order_id);
  if (!rows.length) return ok();
  return ok([
    {
      ...rows[0],
      [`${kind}_items`]: rows.flatMap((row) => parts(row, kind, 'items')),
      [`${kind}_deposits`]: rows.flatMap((row) => parts(row, kind, 'deposits')),
    },
  ]);
}

function fields({ data, body }: Call, kind: Kind, count: number) {
  const common = { [`${kind}_count`]: count };
  return {
    [`${kind}_to`]: body[`${kind}_to`],
    [`${kind}_items`]: savedParts(data, body[`${kind}_items`], common),
    [`${kind}_deposits`]: savedParts(data, body[`${kind}_deposits`], common),
    seller_commission: body.seller_commission,
    is_seller_gst_register: gstAnswer(body.is_seller_gst_register),
  };
}

function save(call: Call, kind: Kind) {
  const { data, body, now } = call;
  const order = ownOrder(call, body.order_id);
  const counts = rowsOf(data, kind, order.order_id).map((row) => Number(read(row, kind, 'count')));
  const count = Math.max(0, ...counts) + 1;
  // Those of a quote from which an invoice is made go on standing for the quote.
  for (const part of [...body[`${kind}_items`], ...body[`${kind}_deposits`]]) part.invoice_detail_id = null;
  const row = {
    id: data.nextId(),
    order_id: order.order_id,
    seller_id: order.seller_id,
    user_id: order.user_id,
    currency: body.currency,
    seller_country: body.seller_country,
    tax: Number(body.tax),
    tax_type: body.tax_type,
    created_at: stamp(now),
    stripe_version_method: null,
    [`${kind}_count`]: count,
    ...fields(call, kind, count),
  };
  (kind === 'quote' ? data.quotes : data.invoices).push(row as never);
  return ok();
}

function edit(call: Call, kind: Kind) {
  const { data, body } = call;
  const order = ownOrder(call, body.order_id);
  const count = Number(body[`${kind}_items`][0]?.[`${kind}_count`]);
  const row = rowsOf(data, kind, order.order_id).find((each) => read(each, kind, 'count') === count);
  if (!row) return no(`This ${kind} no longer exists`);
  Object.assign(row, fields(call, kind, count));
  return ok();
}

function remove(call: Call, kind: Kind) {
  const { data, body } = call;
  const rows: Row[] = kind === 'quote' ? data.quotes : data.invoices;
  const index = rows.findIndex(({ id }) => id === Number(body[`${kind}_id`]));
  if (index < 0) return no(`This ${kind} no longer exists`);
  ownOrder(call, rows[index].order_id);
  rows.splice(index, 1);
  return ok();
}

/** The address of a document's paper, bare. */
function paper({ origin, body }: Call, kind: Kind) {
  const count = body[`${kind}_count`] ?? body.offer_count;
  return `${origin}/files/offers/${kind}_${body[`${kind}_id`]}-${count}.pdf`;
}

export const documentOperations: Handlers = {
  getQuoteFromDashboardOrder: (call) => dashboard(call, 'quote'),
  getInvoiceFromDashboardOrder: (call) => dashboard(call, 'invoice'),
  getQuoteByOrder: (call) => together(call, 'quote'),
  getInvoiceByOrder: (call) => together(call, 'invoice'),
  saveQuote: (call) => save(call, 'quote'),
  saveMultipleQuote: (call) => save(call, 'quote'),
  saveInvoice: (call) => save(call, 'invoice'),
  saveMultipleInvoice: (call) => save(call, 'invoice'),
  editQuote: (call) => edit(call, 'quote'),
  editInvoice: (call) => edit(call, 'invoice'),
  deleteQuote: (call) => remove(call, 'quote'),
  deleteInvoice: (call) => remove(call, 'invoice'),
  getQuoteUrl: (call) => paper(call, 'quote'),
  getInvoiceUrl: (call) => paper(call, 'invoice'),
  updateOldInvoicePdf: (call) => {
    ownOrder(call, call.body.order_id).invoice_updated = 1;
    return ok();
  },
  getOrderFromInvoice: (call) => {
    const order = ownOrder(call, call.params[0]);
    return ok([
      {
        commission: order.order_commission ?? 20,
        user_id: order.user_id,
        user_first: order.first_name,
        user_last: order.last_name,
        currency: order.currency,
        seller_country: call.seller.record.country_name,
      },
    ]);
  },
};
