import { always, asIs, date, flag, number, text, type Of } from './fields';

export type OrderStatusListItem = Of<typeof orderStatusListItem>;
export const orderStatusListItem = {
  order_status_id: always(number),
  /** The label. */
  order_status: always(text),
  status_type: text,
  sr_no: number,
};

/** The marks that the marketplace's staff put on a conversation. */
export type OrderFlags = Of<typeof orderFlags>;
export const orderFlags = {
  is_flagged: asIs<number | boolean>(),
  open_flag: number,
  flag_type: text,
  open_flag_date: date,
  close_flag_date: date,
};

/** One order in a list of orders. */
export type OrderSummary = Of<typeof orderSummary>;
export const orderSummary = {
  ...orderFlags,
  order_id: always(number),
  user_id: always(number),
  user_first: text,
  user_last: text,
  user_profile: text,
  seller_email: text,
  seller_first: text,
  seller_last: text,
  created_date: date,
  order_status: always(number),
  job_id: number,
  type_of_order: text,
  /** 0 only of a job that nobody has answered yet. */
  total_conversation: asIs<number>(),
  /** How many messages of the client are unread. */
  is_read: number,
  latest_message: text,
  conversation_date: date,
  latest_notification: text,
  notification_date: date,
  call_date: date,
  call_status: text,
  last_contact: date,
  quite_otp: flag,
  applying_grant: flag,
  is_wc_order: flag,
  is_archive: flag,
  /** Its presence alone marks the tour's sample order. */
  product_tour: asIs<unknown>(),
};
