import type {
  Amount,
  DocumentItem,
  DocumentPaymentPart,
  OfferItem,
  PaymentPart,
  ServerDate,
} from '@/core/records';

import type { Id } from '../operation';

interface Document {
  order_id: Id;
  seller_id: Id | null | undefined;
  user_id: Id | null | undefined;
  currency: string;
  is_seller_gst_register: 'yes' | 'no';
  /** In percent. */
  seller_commission: Amount | undefined;
  /** In lower case. */
  seller_country: string;
  /** The GST rate, or 0. */
  tax: Amount;
  tax_type: string;
}

/** A new offer, or an offer as it has been edited. */
export interface OfferBody extends Document {
  offer_date: ServerDate | undefined;
  offer_to: string;
  /** With those that were taken out, where the server knows them. */
  offer_items: OfferItem[];
  offer_deposits: PaymentPart[];
  draft: 0 | 1;
  is_make_an_offer: 1;
  is_currency_change: boolean;
  /** Those of the order's first offer; the first one gets its own. */
  invoice_master_id?: number | null;
  quote_master_id?: number | null;
  /** The order, when the offer is edited. */
  offer_no?: Id;
  /** The client has paid something through escrow. */
  paid?: true;
}

export interface OfferKey {
  invoice_master_id: Id;
  quote_master_id: Id;
  offer_count: Id;
}

export interface OfferSubmission extends Omit<OfferKey, 'offer_count'> {
  order_id: Id;
  seller_id: Id;
  offer_no: Id;
  draft: 0;
}

export interface OfferAddressee {
  master_invoice_id: Id;
  master_quote_id: Id;
  order_id: Id;
  offer_count: Id;
  offer_to: string;
  draft: 0 | 1;
  send_email: 0 | 1;
}

export interface QuoteBody extends Document {
  /** Of the order's first quote, if it has one. */
  quote_id: Id;
  quote_date: string;
  quote_to: string;
  quote_items: DocumentItem[];
  quote_deposits: DocumentPaymentPart[];
}

export interface InvoiceBody extends Document {
  /** Of the order's first invoice, if it has one. */
  invoice_id?: Id;
  /** The order. */
  invoice_no: Id;
  invoice_date: ServerDate | undefined;
  invoice_to: string;
  invoice_items: DocumentItem[];
  invoice_deposits: DocumentPaymentPart[];
}

type Fixed = 'currency' | 'seller_country' | 'tax' | 'tax_type';

export interface QuoteChange extends Omit<QuoteBody, Fixed | 'quote_id'> {
  id: Id;
}

export interface InvoiceChange extends Omit<InvoiceBody, Fixed | 'invoice_id'> {
  id: Id;
}

/** What the client is told by mail once the order is complete. */
export interface CompletionMail {
  artist_name: string;
  client_name: string;
  order_id: string;
  user_email: string;
  total?: Amount;
  invoice_list_pending_balance: {
    invoice_id: Id;
    invoice_count: Id;
    /** With two decimals. */
    pending_balance: string;
    is_payout_payment: 0 | 1;
    is_approved: 0 | null;
  }[];
}
