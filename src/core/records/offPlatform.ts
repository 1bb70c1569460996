import type { ServerDate, ServerText } from './values';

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
