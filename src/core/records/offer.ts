import type { Payment } from './payment';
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
  err?: object;
}

/** One thing that the client pays for. */
export interface OfferItem extends DocumentRow {
  amount_total?: Amount;
  /** On the first line: the offer has a quote to attach, too. */
  is_make_an_offer?: Flag;
}

/** One part of an offer that the client pays by itself. Once paid it also tells how. */
export interface PaymentPart
  extends DocumentRow, Pick<Payment, 'is_payout_payment' | 'balance_transaction_id' | 'file_url'> {
  /** Its share of the total in percent. */
  amountPercentage?: Amount;
  /** Null until it is paid, 0 while the money is held, 1 once it is released. */
  is_approved?: Flag;
  /** From 1. */
  deposit_order?: number | null;
}

export interface DocumentFigures {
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
}

export interface DocumentPayments {
  /** `BuyerPayment[]` as text; empty when nothing was paid. */
  buyer_payment_list?: ServerText;
  /** `PaymentDetail[]` as text. */
  payment_detail?: ServerText;
  /** "v3" when the commission is taken from what is paid out. */
  stripe_version_method?: ServerText;
}

export interface Offer extends DocumentFigures, DocumentPayments {
  order_id?: number;
  seller_id?: number;
  user_id?: number;
  /** Its number within the order, from 1: the only thing that tells offers of an order apart. */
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
  /** Counts instead of `payment_detail`, unless it is null or missing. */
  payment_detail_new?: ServerText;
  hold_full_payment?: Flag;
  /** The percentage of an order that has documents of the older kind, too. */
  commission?: Amount;
  commission_set_by_admin?: Flag;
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
