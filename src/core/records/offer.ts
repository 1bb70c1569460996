import type { Amount, Flag, ServerDate, ServerText } from './values';

/** What the lines of a document and the parts of its payment have in common. */
interface DocumentRow {
  /** None until the server has it. */
  invoice_detail_id?: number | null;
  item?: ServerText;
  amount?: Amount;
  offer_count?: number | string | null;
  /** "YYYY-MM-DD" */
  detail_offer_date?: ServerDate;
  /** 1 while the client doesn't see it. The whole document is a draft when its first row is. */
  draft?: Flag;
  /** 1 when the seller took out a row that the server has. */
  is_deleted?: Flag;
  setByUser?: boolean;
}

/** One thing that the client pays for. */
export interface OfferItem extends DocumentRow {
  amount_total?: Amount;
  /** On the first line: the offer has a quote to attach, too. */
  is_make_an_offer?: Flag;
  err?: { amount: boolean; item: boolean };
}

/** One part of an offer that the client pays by itself. */
export interface PaymentPart extends DocumentRow {
  /** Its share of the total in percent. */
  amountPercentage?: Amount;
  /** Null until it is paid, 0 while the money is held, 1 once it is released. */
  is_approved?: Flag;
  /** From 1. */
  deposit_order?: number | null;
  err?: { amount: boolean; amountPercentage: boolean };
}

interface Payment {
  amount?: Amount;
  /** As on the parts; missing when the money came outside of the marketplace's escrow. */
  is_approved?: Flag;
  /** 1, as number or text, when it went through the marketplace's escrow. */
  is_payout_payment?: number | string | null;
  balance_transaction_id?: ServerText;
  file_url?: ServerText;
}

/** What the client paid. */
export interface BuyerPayment extends Payment {
  /** The part that it pays. */
  item?: ServerText;
}

/** What went on to the seller. */
export interface PaymentDetail extends Payment {
  payment_date?: ServerDate;
  stripe_version_method?: ServerText;
  qly_commission_amount?: Amount;
  qly_gst_amount?: Amount;
}

interface OfferFigures {
  currency?: ServerText;
  /** What the client pays. */
  total?: Amount;
  /** What the marketplace keeps. */
  qly_total?: Amount;
  /** What is left for the seller. */
  artist_total?: Amount;
  /** The GST rate: 10 or 0. */
  tax?: Amount;
  /** "GST" or "none" */
  tax_type?: ServerText;
  is_seller_gst_register?: Flag | boolean;
  /** In lower case. */
  seller_country?: ServerText;
  /** In percent. */
  seller_commission?: Amount;
  commission?: Amount;
  commission_set_by_admin?: Flag;
}

interface OfferPayments {
  /** `BuyerPayment[]` as text; empty when nothing was paid. */
  buyer_payment_list?: ServerText;
  /** `PaymentDetail[]` as text. */
  payment_detail?: ServerText;
  /** Counts instead of `payment_detail`, unless it is null or missing. */
  payment_detail_new?: ServerText;
  hold_full_payment?: Flag;
  /** "v3" when the commission is taken from what is paid out. */
  stripe_version_method?: ServerText;
}

/** An offer, or an invoice of an older order, as the lists of an order hold it. */
export interface Offer extends OfferFigures, OfferPayments {
  order_id?: number;
  seller_id?: number;
  user_id?: number;
  /** Its number within the order, from 1: the only thing that tells offers of an order apart. Invoices have none. */
  offer_count?: number | string | null;
  /** Shown before the count. */
  offer_number?: number | string | null;
  /** The addressee. */
  offer_to?: ServerText;
  offer_date?: ServerDate;
  /** All offers of an order share these two. */
  invoice_master_id?: number | null;
  quote_master_id?: number | null;
  /** The offer's papers; empty until they have been made. */
  invoice_url?: ServerText;
  quote_url?: ServerText;
  offer_items?: OfferItem[] | null;
  offer_deposits?: PaymentPart[] | null;
}

/** What an order says to those who make an offer for it. */
export interface OrderForInvoice {
  /** In percent. */
  commission?: Amount;
  user_id?: number;
  user_first?: ServerText;
  user_last?: ServerText;
  currency?: ServerText;
  seller_country?: ServerText;
}
