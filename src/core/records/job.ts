import { always, asIs, amount, date, flag, number, text, type Of } from './fields';

/** "hired", "close-a" and "close-c" all mean that the client has found an artist. */
export type JobStatus = 'open' | 'hired' | 'close-a' | 'close-b' | 'close-c' | 'auto-pause';

/** On the date, by the date, or whenever it suits. */
export type DeadlineType = 'on_date' | 'before_date' | 'flexible';

const client = {
  user_id: always(number),
  first_name: text,
  last_name: text,
  user_as: text,
  company_type: text,
};

const wanted = {
  project_name: text,
  category_id: number,
  category_name: text,
  sub_category: number,
  photography_tag: number,
  job_description: text,
  /** Links joined by commas. */
  images: text,
  budget: amount,
  currency: text,
  currency_sign: text,
  job_currency_sign: text,
  width: amount,
  height: amount,
  unit: text,
  size_type: text,
  deadline_date: date,
  deadline_type: asIs<DeadlineType | ''>(),
  shipping_address: text,
  shipping_capability: text,
  medium: text,
  design_process_status: text,
  mural_on: text,
  property_type: text,
  photoshoot_location: text,
  duration: amount,
};

const place = {
  state_name: text,
  /** Ids joined by commas. */
  state_id: text,
  city: text,
  area: text,
  country: text,
  google_address: text,
  lat: number,
  lng: number,
  is_national_job: flag,
  international_job: flag,
  job_country_id: number,
};

const state = {
  status: asIs<JobStatus>(),
  is_active: flag,
  is_deleted: flag,
  created_at: date,
  updated_at_by_user: asIs<unknown>(),
  active_at: date,
  for_super_artist: flag,
  discount_commission: number,
  artist_count: number,
  is_referral: flag,
  membership_customer_type: text,
  credit_card: flag,
};

/** What this seller has done about the job. */
const answer = {
  applied: flag,
  /** The id of the order that the seller's answer opened. */
  orders: number,
  wishlist_id: number,
  /** "true", the text, when the seller bought this lead. */
  purchased: text,
};

export type Job = Of<typeof job>;
export const job = {
  ...client,
  ...wanted,
  ...place,
  ...state,
  ...answer,
  id: always(number),
  /** On the first row of a list only: the length of the whole list. */
  total_data: number,
  wishlist_count: number,
};

export type JobListType = 'all' | 'international' | 'refer' | 'favourite' | 'archived';
