import type { Amount, Flag, ServerDate, ServerText } from './values';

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

export interface Tip {
  currency?: ServerText;
  amount?: Amount;
  /** What the seller gets of it. */
  artist_amount?: Amount;
}
