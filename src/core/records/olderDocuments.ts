import { always, asIs, date, flag, number, text, type Of } from './fields';
import { documentFigures, documentPayments, offerItem, paymentPart } from './offer';

/** Rows name their document by the kind of it. */
const numbered = {
  quote_count: number,
  invoice_count: number,
  /** "YYYY-MM-DD", as the next. */
  detail_quote_date: date,
  detail_invoice_date: date,
  error: asIs<object>(),
};

export type DocumentItem = Of<typeof documentItem>;
export const documentItem = {
  ...offerItem,
  ...numbered,
};

export type DocumentPaymentPart = Of<typeof documentPaymentPart>;
export const documentPaymentPart = {
  ...paymentPart,
  ...numbered,
};

const document = {
  ...documentFigures,
  id: always(number),
  order_id: always(number),
  seller_id: number,
  user_id: number,
  created_at: date,
};

/** A quote of an order that has no offers yet, as orders had them before. */
export type QuoteRecord = Of<typeof quoteRecord>;
export const quoteRecord = {
  ...document,
  /** Its number within the order, from 1. */
  quote_count: always(number),
  /** The addressee. */
  quote_to: text,
};

/** An invoice of such an order. */
export type InvoiceRecord = Of<typeof invoiceRecord>;
export const invoiceRecord = {
  ...document,
  ...documentPayments,
  /** Its number within the order, from 1. */
  invoice_count: always(number),
  /** Shown before the count. */
  invoice_number: number,
  /** The addressee. */
  invoice_to: text,
  invoice_details: [documentPaymentPart],
};

const details = {
  id: always(number),
  tax: number,
  is_seller_gst_register: flag,
};

/** The rows of all quotes of an order, each with the count of its own. */
export type QuoteDetails = Of<typeof quoteDetails>;
export const quoteDetails = {
  ...details,
  quote_to: text,
  quote_items: always([documentItem]),
  quote_deposits: always([documentPaymentPart]),
};

export type InvoiceDetails = Of<typeof invoiceDetails>;
export const invoiceDetails = {
  ...details,
  invoice_to: text,
  invoice_items: always([documentItem]),
  invoice_deposits: always([documentPaymentPart]),
};
