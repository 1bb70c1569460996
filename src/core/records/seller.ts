import type { Amount, Flag, ServerDate, ServerText } from './values';

interface Identity {
  seller_id: number;
  first_name?: ServerText;
  last_name?: ServerText;
  email?: ServerText;
  mobile?: ServerText;
  profile_name?: ServerText;
  /** The name on Instagram. */
  user_profile_name?: ServerText;
  profile_image?: ServerText;
  created_date?: ServerDate;
  activate_date?: ServerDate;
  referral_code?: ServerText;
  wallet_amount?: Amount;
}

interface Place {
  country?: ServerText;
  country_id?: number | null;
  country_name?: ServerText;
  country_abbra_name?: ServerText;
  city?: ServerText;
  area?: ServerText;
  address?: ServerText;
  full_address?: ServerText;
  pincode?: ServerText;
  lat?: Amount;
  lng?: Amount;
  full_location?: ServerText;
  local_city_id?: number | string | null;
  local_city_name?: ServerText;
  state_id?: number | string | null;
  currency?: ServerText;
  currency_sign?: ServerText;
}

interface Art {
  /** Ids joined by commas, as are the next two. */
  service_id?: ServerText;
  sub_category_id?: ServerText;
  tag_id?: ServerText;
  artist_type?: ServerText;
  threshold_amount?: Amount;
  price_per_sqrm?: Amount;
}

interface Membership {
  /** 1, as number or text, is a rejected artist. */
  seller_role?: number | string | null;
  subscription_role?: number | null;
  subscription_role_name?: ServerText;
  subscribed?: ServerText;
  subscription_options?: unknown;
  force_subscription_assign?: Flag;
  super_artist?: Flag;
  new?: Flag;
  completed_first_commission?: Flag;
  top_rated?: Flag;
  jack_of_all_trades?: Flag;
  rising_talent?: Flag;
  rising_talent_date?: ServerDate;
  featured_artist?: Flag;
  mural_master?: Flag;
  digital_design_dynamo?: Flag;
  canvas_conqueror?: Flag;
  workshop_warrior?: Flag;
  /** Hours, minutes and seconds joined by colons. */
  response_rate?: ServerText;
}

interface AccountState {
  is_visible?: Flag;
  is_profile_active?: Flag;
  /** Whether clients find the profile; 0 in vacation mode. */
  search_page_visible?: Flag;
  profile_reactive_date?: ServerDate;
  announcement?: ServerText;
  find_jobs_visible?: Flag;
  is_accepted_terms?: Flag;
  email_verified?: Flag;
  quiz?: 'start' | 'failed' | 'passed' | '' | null;
  progress_meter?: number | null;
  product_tour?: Flag;
  new_platform_agreement?: number | string | null;
  new_platform_agreement_date?: ServerDate;
  new_platform_agreement_signature?: ServerText;
  otp_order_balance?: number | null;
  canvas_otp_count?: number | null;
  cs_message_read_count?: number | null;
  total_invoice_created?: number | null;
  total_quote_created?: number | null;
  call_flag?: Flag;
}

interface LinkedAccounts {
  stripe_account_id?: ServerText;
  stripe_status?: 'completed' | 'pending' | '' | null;
  stripe_details_submitted?: Flag;
  stripe_connect_date?: ServerDate;
  is_stripe_visible?: Flag;
  credit_card?: Flag;
  credit_card_customer_id?: ServerText;
  insta_user_id?: number | string | null;
  insta_link?: ServerText;
  instagram_visible?: Flag;
  facebook_link?: ServerText;
}

/** What the payment service says about a payout account. */
export interface PayoutAccount {
  charges_enabled?: boolean;
  details_submitted?: boolean;
  payouts_enabled?: boolean;
}

/** What the seller answered in the forms of their art categories. */
export interface FormAnswers {
  description?: ServerText;
  deposit_in_percentage?: Amount;
  open_to_projects?: ServerText;
  cover_image?: ServerText;
  id_proof_link?: ServerText;

  typical_charge_for_mural_project?: Amount;
  painting_surfaces?: ServerText;
  existing_digital_design_work?: ServerText;
  sell?: ServerText;
  mural_paint_tools?: ServerText;

  photography_experience?: Amount;
  photography_paid_before?: Flag;
  photography_studio_set_up?: Flag;
  photography_processing_skills?: ServerText;
  photography_equipements?: ServerText;

  makeup_artists_brand_kit?: ServerText;
  makeup_artists_experience?: Amount;
  makeup_artists_far_free_travel?: Amount;
  makeup_artists_max_travel_distance?: Amount;
  makeup_artists_offer_travel?: Amount;
  makeup_artists_studio_addess?: ServerText;

  body_artists_experience?: Amount;
  videographer_experience?: Amount;
  tatoo_artists_experience?: Amount;
  workshop_experience?: Amount;

  sculpture_experience?: Amount;
  sculpture_material?: ServerText;
  sculpture_shipping?: Amount;
  sculpture_size?: ServerText;

  favourite_jobs?: ServerText;
  job_not_excite?: ServerText;
  qualifications_positions?: ServerText;
  awards_grants?: ServerText;
  exhibitions?: ServerText;
  work_with_brands?: ServerText;
  certifications?: ServerText;
}

/** The signed-in seller. Names are the server's, misspellings included. */
export interface SellerDetails
  extends Identity, Place, Art, Membership, AccountState, LinkedAccounts, FormAnswers {}
