import type { OrderFlags } from './orderSummary';
import type { Amount, Flag, ServerDate, ServerText } from './values';

interface Parties {
  order_id: number;
  user_id: number;
  first_name?: ServerText;
  last_name?: ServerText;
  seller_id?: number;
  seller_first_name?: ServerText;
  seller_last_name?: ServerText;
  /** The client's own number: dialled, never shown. */
  mobile?: ServerText;
  number_assigned?: ServerText;
  call_flag?: number | string | null;
  user_email?: ServerText;
  user_as?: ServerText;
  company_type?: ServerText;
  user_count_order?: number | null;
  user_latest_payment_date_difference?: number | null;
}

interface State {
  order_status: number;
  status_updated_on?: ServerDate;
  created_date?: ServerDate;
  is_archive?: Flag;
  archive_type?: ServerText;
  type_of_order?: ServerText;
  /** "true", the text, when the seller bought this lead. */
  purchased?: ServerText;
  is_accessible?: Flag;
  membership_customer_type?: ServerText;
  is_wc_order?: Flag;
  has_old_invoice?: Flag;
  invoice_updated?: number | null;
  sold_product_id?: number | '' | null;
  tracking_details?: ServerText;
  seller_notes?: ServerText;
  commission_set_by_admin?: Flag;
  order_commission?: Amount;
}

interface Project {
  job_id?: number | '' | null;
  job_category_id?: number | null;
  category_id?: number | null;
  category_name?: ServerText;
  project_name?: ServerText;
  project_type?: ServerText;
  job_description?: ServerText;
  art_specific_date?: ServerDate;
  deadline_type?: ServerText;
  budget?: Amount;
  currency?: ServerText;
  job_budget?: Amount;
  job_currency?: ServerText;
  job_width?: Amount;
  job_height?: Amount;
  job_unit?: ServerText;
  surface_in_mind?: ServerText;
  order_city?: ServerText;
  order_area?: ServerText;
  order_country?: ServerText;
  google_address?: ServerText;
  country_id?: number | null;
}

interface OffPlatform {
  quite_otp?: Flag;
  cs_status_date?: ServerDate;
  quite_otp_automation_date?: ServerDate;
  cs_otp_message?: ServerText;
}

/** One order as its conversation loads it. */
export interface OrderDetails extends Parties, State, Project, OffPlatform, OrderFlags {}

/** The client's own contact details, known for leads that the seller bought. */
export interface BuyerContact {
  email?: ServerText;
  mobile?: ServerText;
}

export interface OrderEvent {
  title?: ServerText;
  description?: ServerText;
  start_date?: ServerDate;
  end_date?: ServerDate;
  start_utc?: ServerDate;
  end_utc?: ServerDate;
  location?: ServerText;
  meeting_link?: ServerText;
  event_link?: ServerText;
  created_by?: ServerText;
  order_id?: number | string;
  seller_id?: number | string;
  user_id?: number | string;
}
