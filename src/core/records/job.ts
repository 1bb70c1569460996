import type { Amount, Flag, ServerDate, ServerText } from './values';

/** "hired", "close-a" and "close-c" all mean that the client has found an artist. */
export type JobStatus = 'open' | 'hired' | 'close-a' | 'close-b' | 'close-c' | 'auto-pause';

/** On the date, by the date, or whenever it suits. */
export type DeadlineType = 'on_date' | 'before_date' | 'flexible';

interface Client {
  user_id: number;
  first_name?: ServerText;
  last_name?: ServerText;
  user_as?: ServerText;
  company_type?: ServerText;
}

interface Wanted {
  project_name?: ServerText;
  category_id?: number | null;
  category_name?: ServerText;
  sub_category?: number | null;
  photography_tag?: number | null;
  job_description?: ServerText;
  /** Links joined by commas. */
  images?: ServerText;
  budget?: Amount;
  currency?: ServerText;
  currency_sign?: ServerText;
  job_currency_sign?: ServerText;
  width?: Amount;
  height?: Amount;
  unit?: ServerText;
  size_type?: ServerText;
  deadline_date?: ServerDate;
  deadline_type?: DeadlineType | '' | null;
  shipping_address?: ServerText;
  shipping_capability?: ServerText;
  medium?: ServerText;
  design_process_status?: ServerText;
  mural_on?: ServerText;
  property_type?: ServerText;
  photoshoot_location?: ServerText;
  duration?: Amount;
}

interface Place {
  state_name?: ServerText;
  /** Ids joined by commas. */
  state_id?: ServerText;
  city?: ServerText;
  area?: ServerText;
  country?: ServerText;
  google_address?: ServerText;
  lat?: number | null;
  lng?: number | null;
  is_national_job?: Flag;
  international_job?: Flag;
  job_country_id?: number | null;
}

interface State {
  status?: JobStatus | null;
  is_active?: Flag;
  is_deleted?: Flag;
  created_at?: ServerDate;
  updated_at_by_user?: unknown;
  active_at?: ServerDate;
  for_super_artist?: Flag;
  discount_commission?: Amount;
  artist_count?: number | null;
  is_referral?: Flag;
  membership_customer_type?: ServerText;
  credit_card?: Flag;
}

/** What this seller has done about the job. */
interface Answer {
  applied?: Flag;
  /** The id of the order that the seller's answer opened. */
  orders?: number | string | null;
  wishlist_id?: number | null;
  /** "true", the text, when the seller bought this lead. */
  purchased?: ServerText;
}

export interface Job extends Client, Wanted, Place, State, Answer {
  id: number;
  /** On the first row of a list only: the length of the whole list. */
  total_data?: number;
  wishlist_count?: number;
}

export type JobListType = 'all' | 'international' | 'refer' | 'favourite' | 'archived';
