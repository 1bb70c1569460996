import type { Flag, ServerDate, ServerText } from './values';

export interface OrderStatusListItem {
  order_status_id: number;
  /** The label. */
  order_status: string;
  status_type?: number | string | null;
  sr_no?: number | null;
}

/** The marks that the marketplace's staff put on a conversation. */
export interface OrderFlags {
  is_flagged?: number | boolean | null;
  open_flag?: number | null;
  flag_type?: ServerText;
  open_flag_date?: ServerDate;
  close_flag_date?: ServerDate;
}

/** One order in a list of orders. */
export interface OrderSummary extends OrderFlags {
  order_id: number;
  user_id: number;
  user_first?: ServerText;
  user_last?: ServerText;
  user_profile?: ServerText;
  seller_email?: ServerText;
  seller_first?: ServerText;
  seller_last?: ServerText;
  created_date?: ServerDate;
  order_status: number;
  job_id?: number | null;
  type_of_order?: ServerText;
  total_conversation?: number | null;
  /** How many messages of the client are unread. */
  is_read?: number | null;
  latest_message?: ServerText;
  conversation_date?: ServerDate;
  latest_notification?: ServerText;
  notification_date?: ServerDate;
  call_date?: ServerDate;
  call_status?: ServerText;
  last_contact?: ServerDate;
  quite_otp?: Flag;
  applying_grant?: Flag;
  is_wc_order?: Flag;
  is_archive?: Flag;
  /** Its presence alone marks the tour's sample order. */
  product_tour?: unknown;
}
