import type { Amount, Flag, ServerText } from './values';

/** One part of an offer that the client pays by itself. */
export interface PaymentPart {
  invoice_detail_id?: number | null;
  item?: ServerText;
  amount?: Amount;
  /** Null until it is paid, 0 while the money is held, 1 once it is released. */
  is_approved?: Flag;
}

export interface BuyerPayment {
  amount?: Amount;
  /** 1, as number or text, when it went through the marketplace's escrow. */
  is_payout_payment?: number | string | null;
}

/** An offer, or an invoice of an older order, as the lists of an order hold it. */
export interface Offer {
  /** Invoices have none. */
  offer_count?: number | string | null;
  invoice_master_id?: number | null;
  total?: Amount;
  currency?: ServerText;
  /** `BuyerPayment[]` as text; empty when nothing was paid. */
  buyer_payment_list?: ServerText;
  offer_deposits?: PaymentPart[] | null;
  seller_country?: ServerText;
  is_seller_gst_register?: Flag | boolean;
  seller_commission?: Amount;
}
