import { always, asIs, date, flag, number, text, type Of } from './fields';

/** One line of the notification centre. */
export type NotificationLog = Of<typeof notificationLog>;
export const notificationLog = {
  id: always(number),
  /** 0 is unread, anything else isn't. */
  is_read: number,
  type: always(text),
  content: text,
  order_id: number,
  user_id: number,
  /** The client's; none when the marketplace itself tells something. */
  first_name: text,
  last_name: text,
  created_at: date,
  /** The page behind a notification of type "global". */
  redirect_link: text,
  quite_otp: flag,
  quite_otp_automation_date: date,
};

/** How the seller wants to hear of one kind of thing. */
export type PushPreferenceRow = Of<typeof pushPreferenceRow>;
export const pushPreferenceRow = {
  notification: always(asIs<'job' | 'transactional' | 'project'>()),
  user_type: text,
  email: always(flag),
  text: always(flag),
  push: always(flag),
  seller_id: number,
};
