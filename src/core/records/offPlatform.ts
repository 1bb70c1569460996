import type { Flag, ServerDate, ServerText } from './values';

/** What the seller has said about an order that went quiet. */
export interface OtpCounterEntry {
  order_id: number;
  counter_option: 'Still Going' | 'Deferred' | 'Cancelled' | 'No Further Communication';
  comment?: ServerText;
  /** File links joined by commas. */
  attachments?: ServerText;
  deferred_date?: ServerDate;
  /** In UTC. */
  created_at?: ServerDate;
  /** "before_qotp" when it was said before the order was marked. */
  counter_type?: ServerText;
}

/** An order whose client the seller seems to talk to elsewhere. */
export interface QuietOtpOrder {
  order_id: number;
  buyer_first_name?: ServerText;
  buyer_last_name?: ServerText;
  /** 0 is unread, anything else isn't. */
  is_cs_message_read?: number | null;
  /** What the marketplace has to say about the order. */
  cs_otp_message?: ServerText;
  /** How often the seller has answered. */
  counter_otp?: number | null;
  /** The answers as JSON. */
  counter_otp_data?: ServerText;
  quite_otp?: Flag;
  quite_otp_automation_date?: ServerDate;
}
