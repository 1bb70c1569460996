import { always, asIs, date, flag, number, text, type Of } from './fields';

/** What the seller has said about an order that went quiet. */
export type OtpCounterEntry = Of<typeof otpCounterEntry>;
export const otpCounterEntry = {
  order_id: always(number),
  counter_option: always(asIs<'Still Going' | 'Deferred' | 'Cancelled' | 'No Further Communication'>()),
  comment: text,
  /** File links joined by commas. */
  attachments: text,
  deferred_date: date,
  /** In UTC. */
  created_at: date,
  /** "before_qotp" when it was said before the order was marked. */
  counter_type: text,
};

/** An order whose client the seller seems to talk to elsewhere. */
export type QuietOtpOrder = Of<typeof quietOtpOrder>;
export const quietOtpOrder = {
  order_id: always(number),
  buyer_first_name: text,
  buyer_last_name: text,
  /** 0 is unread, anything else isn't. */
  is_cs_message_read: number,
  /** What the marketplace has to say about the order. */
  cs_otp_message: text,
  /** How often the seller has answered. */
  counter_otp: number,
  /** The answers as JSON. */
  counter_otp_data: text,
  quite_otp: flag,
  quite_otp_automation_date: date,
};
