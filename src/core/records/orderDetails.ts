/*
 * Describes an order as its conversation loads it, and beside it the client's contact details and
 * a calendar event. Private tables and the shared `orderFlags` are spread into one flat table,
 * from which both the type and the conversions of `readAs` follow. Flags, dates and amounts pass
 * as they came.
 */
import { always, asIs, amount, date, flag, number, text, type Of } from './fields';
import { orderFlags } from './orderSummary';

/**
 * `always` binds the type alone: a missing `order_id` raises no error when the record is read.
 */
const parties = {
  order_id: always(number),
  user_id: always(number),
  first_name: text,
  last_name: text,
  seller_id: number,
  seller_first_name: text,
  seller_last_name: text,
  /** The client's own number: dialled, never shown. */
  mobile: text,
  number_assigned: text,
  call_flag: number,
  user_email: text,
  user_as: text,
  company_type: text,
  user_count_order: number,
  user_latest_payment_date_difference: number,
};

const state = {
  order_status: always(number),
  status_updated_on: date,
  created_date: date,
  is_archive: flag,
  archive_type: text,
  type_of_order: text,
  /** "true", the text, when the seller bought this lead. */
  purchased: text,
  is_accessible: flag,
  membership_customer_type: text,
  is_wc_order: flag,
  has_old_invoice: flag,
  invoice_updated: number,
  sold_product_id: number,
  tracking_details: text,
  seller_notes: text,
  commission_set_by_admin: flag,
  order_commission: number,
};

/**
 * Ids sent as "7" become 7, while a budget sent as "12.50" stays that text, so convert it before
 * calculating.
 */
const project = {
  job_id: number,
  job_category_id: number,
  category_id: number,
  category_name: text,
  project_name: text,
  project_type: text,
  job_description: text,
  art_specific_date: date,
  deadline_type: text,
  budget: amount,
  currency: text,
  job_budget: amount,
  job_currency: text,
  job_width: amount,
  job_height: amount,
  job_unit: text,
  surface_in_mind: text,
  order_city: text,
  order_area: text,
  order_country: text,
  google_address: text,
  country_id: number,
};

const offPlatform = {
  quite_otp: flag,
  cs_status_date: date,
  quite_otp_automation_date: date,
  cs_otp_message: text,
};

/** One order as its conversation loads it. */
export type OrderDetails = Of<typeof orderDetails>;
/**
 * Where two spread tables share a name, the later one decides its kind; at present no name
 * repeats.
 */
export const orderDetails = {
  ...parties,
  ...state,
  ...project,
  ...offPlatform,
  ...orderFlags,
};

/** The client's own contact details, known for leads that the seller bought. */
export type BuyerContact = Of<typeof buyerContact>;
export const buyerContact = {
  email: text,
  mobile: text,
};

export type OrderEvent = Of<typeof orderEvent>;
/**
 * The three ids may be number or text and neither is converted, so compare them with care.
 */
export const orderEvent = {
  title: text,
  description: text,
  start_date: date,
  end_date: date,
  start_utc: date,
  end_utc: date,
  location: text,
  meeting_link: text,
  event_link: text,
  created_by: text,
  /** These are only sent. */
  order_id: asIs<number | string>(),
  seller_id: asIs<number | string>(),
  user_id: asIs<number | string>(),
};
