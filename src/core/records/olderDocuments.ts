import type { DocumentFigures, DocumentPayments, OfferItem, PaymentPart } from './offer';
import type { Flag, ServerDate, ServerText } from './values';

/** Rows name their document by the kind of it. */
interface Numbered {
  quote_count?: number | string | null;
  invoice_count?: number | string | null;
  /** "YYYY-MM-DD", as the next. */
  detail_quote_date?: ServerDate;
  detail_invoice_date?: ServerDate;
  error?: object;
}

export interface DocumentItem extends OfferItem, Numbered {}
export interface DocumentPaymentPart extends PaymentPart, Numbered {}

interface Document extends DocumentFigures {
  id: number;
  order_id: number;
  seller_id?: number;
  user_id?: number;
  created_at?: ServerDate;
}

/** A quote of an order that has no offers yet, as orders had them before. */
export interface QuoteRecord extends Document {
  /** Its number within the order, from 1. */
  quote_count: number;
  /** The addressee. */
  quote_to?: ServerText;
}

/** An invoice of such an order. */
export interface InvoiceRecord extends Document, DocumentPayments {
  /** Its number within the order, from 1. */
  invoice_count: number;
  /** Shown before the count. */
  invoice_number?: number | string | null;
  /** The addressee. */
  invoice_to?: ServerText;
  invoice_details?: DocumentPaymentPart[] | null;
}

interface Details extends Pick<DocumentFigures, 'tax'> {
  id: number;
  is_seller_gst_register?: Flag;
}

/** The rows of all quotes of an order, each with the count of its own. */
export interface QuoteDetails extends Details {
  quote_to?: ServerText;
  quote_items: DocumentItem[];
  quote_deposits: DocumentPaymentPart[];
}

export interface InvoiceDetails extends Details {
  invoice_to?: ServerText;
  invoice_items: DocumentItem[];
  invoice_deposits: DocumentPaymentPart[];
}
