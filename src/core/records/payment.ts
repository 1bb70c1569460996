import type { Amount, Flag, ServerDate, ServerText } from './values';

/** How money went from one to another. */
export interface Payment {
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

interface PayoutAvailability {
  /** When it was sent, and when the bank should have it; in seconds, as all times of the payment service. */
  created?: number | null;
  arrival_date?: number | null;
  status?: ServerText;
  failure_message?: ServerText;
  amount?: Amount;
}

/** The way of a payment from the client to the seller's bank. One that didn't go through escrow has no fields. */
export interface PayoutTimeline {
  balance_availability?: { created?: number | null; available_on?: number | null } | null;
  invoiceDetail?: {
    hold_at?: ServerDate;
    approved_at?: ServerDate;
    is_approved?: Flag;
    description?: ServerText;
  } | null;
  payout_availability?: PayoutAvailability | null;
}

export interface Tip {
  currency?: ServerText;
  amount?: Amount;
  /** What the seller gets of it. */
  artist_amount?: Amount;
}

/** One line in the list of all that clients have paid. */
export interface Transaction {
  id?: number;
  order_id: number;
  /** The client's full name. */
  buyer_name?: ServerText;
  amount?: Amount;
  currency?: ServerText;
  /** 1, as number or text, when the amount holds GST. */
  is_seller_gst_register?: number | string | null;
  /** The percentage of that GST. */
  tax?: Amount;
  /** How the payment stands, in one word. */
  type?: ServerText;
  payment_date?: ServerDate;
}
