import type { Flag, ServerDate, ServerText } from './values';

/** One line of the notification centre. */
export interface NotificationLog {
  id: number;
  /** 0 is unread, anything else isn't. */
  is_read?: number | null;
  type: string;
  content?: ServerText;
  order_id?: number | null;
  user_id?: number | null;
  /** The client's; none when the marketplace itself tells something. */
  first_name?: ServerText;
  last_name?: ServerText;
  created_at?: ServerDate;
  /** The page behind a notification of type "global". */
  redirect_link?: ServerText;
  quite_otp?: Flag;
  quite_otp_automation_date?: ServerDate;
}

/** How the seller wants to hear of one kind of thing. */
export interface PushPreferenceRow {
  notification: 'job' | 'transactional' | 'project';
  user_type?: ServerText;
  email: 0 | 1;
  text: 0 | 1;
  push: 0 | 1;
  seller_id?: number | string;
}
