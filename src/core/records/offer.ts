import { asIs, amount, date, flag, number, text, type Of } from './fields';
import { payment } from './payment';

/** What the lines of a document and the parts of its payment have in common. */
const documentRow = {
  /** None until the server has it. */
  invoice_detail_id: number,
  item: text,
  amount,
  offer_count: number,
  /** "YYYY-MM-DD" */
  detail_offer_date: date,
  /** 1 while the client doesn't see it. The whole document is a draft when its first row is. */
  draft: flag,
  /** 1 when the seller took out a row that the server has. */
  is_deleted: flag,
  setByUser: asIs<boolean>(),
  err: asIs<object>(),
};

/** One thing that the client pays for. */
export type OfferItem = Of<typeof offerItem>;
export const offerItem = {
  ...documentRow,
  amount_total: amount,
  /** On the first line: the offer has a quote to attach, too. */
  is_make_an_offer: flag,
};

/** One part of an offer that the client pays by itself. Once paid it also tells how. */
export type PaymentPart = Of<typeof paymentPart>;
export const paymentPart = {
  ...documentRow,
  ...payment,
  /** Its share of the total in percent. */
  amountPercentage: number,
  /** From 1. */
  deposit_order: number,
};

export type DocumentFigures = Of<typeof documentFigures>;
export const documentFigures = {
  currency: text,
  /** What the client pays. */
  total: amount,
  /** What the marketplace keeps. */
  qly_total: amount,
  /** What is left for the seller. */
  artist_total: amount,
  /** The GST rate: 10 or 0. */
  tax: number,
  /** "GST" or "none" */
  tax_type: text,
  is_seller_gst_register: asIs<0 | 1 | boolean>(),
  /** In lower case. */
  seller_country: text,
  /** In percent. */
  seller_commission: number,
};

export type DocumentPayments = Of<typeof documentPayments>;
export const documentPayments = {
  /** `BuyerPayment[]` as text; empty when nothing was paid. */
  buyer_payment_list: text,
  /** `PaymentDetail[]` as text. */
  payment_detail: text,
  /** "v3" when the commission is taken from what is paid out. */
  stripe_version_method: text,
};

export type Offer = Of<typeof offer>;
export const offer = {
  ...documentFigures,
  ...documentPayments,
  order_id: number,
  seller_id: number,
  user_id: number,
  /** Its number within the order, from 1: the only thing that tells offers of an order apart. */
  offer_count: number,
  /** Shown before the count. */
  offer_number: number,
  /** The addressee. */
  offer_to: text,
  offer_date: date,
  /** All offers of an order share these two. */
  invoice_master_id: number,
  quote_master_id: number,
  /** The offer's papers; empty until they have been made. */
  invoice_url: text,
  quote_url: text,
  offer_items: [offerItem],
  offer_deposits: [paymentPart],
  /** Counts instead of `payment_detail`, unless it is null or missing. */
  payment_detail_new: text,
  hold_full_payment: flag,
  /** The percentage of an order that has documents of the older kind, too. */
  commission: number,
  commission_set_by_admin: flag,
};

/** What an order says to those who make an offer for it. */
export type OrderForInvoice = Of<typeof orderForInvoice>;
export const orderForInvoice = {
  /** In percent. */
  commission: number,
  user_id: number,
  user_first: text,
  user_last: text,
  currency: text,
  seller_country: text,
};
