import { always, asIs, amount, date, flag, number, text, type Of } from './fields';

const identity = {
  seller_id: always(number),
  first_name: text,
  last_name: text,
  email: text,
  mobile: text,
  profile_name: text,
  /** The name on Instagram. */
  user_profile_name: text,
  profile_image: text,
  created_date: date,
  activate_date: date,
  referral_code: text,
  wallet_amount: amount,
};

const place = {
  country: text,
  country_id: number,
  country_name: text,
  country_abbra_name: text,
  city: text,
  area: text,
  address: text,
  full_address: text,
  pincode: text,
  lat: number,
  lng: number,
  full_location: text,
  local_city_id: number,
  local_city_name: text,
  state_id: number,
  currency: text,
  currency_sign: text,
};

const art = {
  /** Ids joined by commas, as are the next two. */
  service_id: text,
  sub_category_id: text,
  tag_id: text,
  artist_type: text,
  threshold_amount: amount,
  price_per_sqrm: amount,
};

const membership = {
  /** 1, as number or text, is a rejected artist. */
  seller_role: asIs<number | string>(),
  subscription_role: asIs<number>(),
  subscription_role_name: text,
  subscribed: text,
  subscription_options: asIs<unknown>(),
  force_subscription_assign: flag,
  super_artist: flag,
  new: flag,
  completed_first_commission: flag,
  top_rated: flag,
  jack_of_all_trades: flag,
  rising_talent: flag,
  rising_talent_date: date,
  featured_artist: flag,
  mural_master: flag,
  digital_design_dynamo: flag,
  canvas_conqueror: flag,
  workshop_warrior: flag,
  /** Hours, minutes and seconds joined by colons. */
  response_rate: text,
};

const accountState = {
  is_visible: flag,
  is_profile_active: flag,
  /** Whether clients find the profile; 0 in vacation mode. */
  search_page_visible: flag,
  profile_reactive_date: date,
  announcement: text,
  find_jobs_visible: flag,
  is_accepted_terms: flag,
  email_verified: flag,
  quiz: asIs<'start' | 'failed' | 'passed' | ''>(),
  progress_meter: number,
  product_tour: flag,
  new_platform_agreement: number,
  new_platform_agreement_date: date,
  new_platform_agreement_signature: text,
  otp_order_balance: number,
  canvas_otp_count: number,
  cs_message_read_count: number,
  total_invoice_created: number,
  total_quote_created: number,
  call_flag: flag,
};

const linkedAccounts = {
  stripe_account_id: text,
  stripe_status: asIs<'completed' | 'pending' | ''>(),
  stripe_details_submitted: flag,
  stripe_connect_date: date,
  is_stripe_visible: flag,
  credit_card: flag,
  credit_card_customer_id: text,
  insta_user_id: text,
  insta_link: text,
  instagram_visible: flag,
  facebook_link: text,
};

/** What the payment service says about a payout account. */
export type PayoutAccount = Of<typeof payoutAccount>;
export const payoutAccount = {
  charges_enabled: asIs<boolean>(),
  details_submitted: asIs<boolean>(),
  payouts_enabled: asIs<boolean>(),
};

/** What the seller answered in the forms of their art categories. */
export type FormAnswers = Of<typeof formAnswers>;
export const formAnswers = {
  description: text,
  deposit_in_percentage: number,
  open_to_projects: text,
  cover_image: text,
  id_proof_link: text,

  typical_charge_for_mural_project: amount,
  painting_surfaces: text,
  existing_digital_design_work: text,
  sell: text,
  mural_paint_tools: text,

  photography_experience: amount,
  photography_paid_before: flag,
  photography_studio_set_up: flag,
  photography_processing_skills: text,
  photography_equipements: text,

  makeup_artists_brand_kit: text,
  makeup_artists_experience: amount,
  makeup_artists_far_free_travel: amount,
  makeup_artists_max_travel_distance: amount,
  makeup_artists_offer_travel: amount,
  makeup_artists_studio_addess: text,

  body_artists_experience: amount,
  videographer_experience: amount,
  tatoo_artists_experience: amount,
  workshop_experience: amount,

  sculpture_experience: amount,
  sculpture_material: text,
  sculpture_shipping: amount,
  sculpture_size: text,

  favourite_jobs: text,
  job_not_excite: text,
  qualifications_positions: text,
  awards_grants: text,
  exhibitions: text,
  work_with_brands: text,
  certifications: text,
};

/** The signed-in seller. Names are the server's, misspellings included. */
export type SellerDetails = Of<typeof sellerDetails>;
export const sellerDetails = {
  ...identity,
  ...place,
  ...art,
  ...membership,
  ...accountState,
  ...linkedAccounts,
  ...formAnswers,
};
