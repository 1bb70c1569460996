import type { CommonServiceForSeller, SellerDetails } from '../../src/core/records';

import type { Data } from '.';

export type SellerRecord = SellerDetails;

export interface Account {
  password: string;
  /** Paused: every sign-in is refused with the account's own details. */
  suspended: boolean;
  record: SellerRecord;
  /** What a test put in place of the service data that the marketplace would work out. */
  service: Partial<CommonServiceForSeller>;
  /** The rows of the push preferences, as the app saved them. */
  pushSettings?: object[];
  noReminders?: boolean;
  /** The e-mails about their projects, which sellers ask for on the page of an e-mail service. */
  projectEmails: boolean;
  /** Asked for. Until it is carried out the open app goes on, but nobody signs in any more. */
  deleted?: boolean;
  /** What the payment service says about the payout account. */
  payout: { charges_enabled: boolean; details_submitted: boolean; payouts_enabled: boolean };
}

const PASSWORD = 'quellary';

const common: Partial<SellerDetails> = {
  seller_role: 2,
  subscription_role: null,
  subscription_role_name: null,
  subscribed: '',
  subscription_options: null,
  force_subscription_assign: 0,
  super_artist: 0,
  new: 1,
  completed_first_commission: 0,
  top_rated: 0,
  jack_of_all_trades: 0,
  rising_talent: 0,
  rising_talent_date: null,
  featured_artist: 0,
  mural_master: 0,
  digital_design_dynamo: 0,
  canvas_conqueror: 0,
  workshop_warrior: 0,
  response_rate: '02:10:00',
  is_visible: 1,
  is_profile_active: 1,
  search_page_visible: 1,
  profile_reactive_date: null,
  announcement: '',
  find_jobs_visible: 1,
  is_accepted_terms: 1,
  email_verified: 1,
  quiz: 'passed',
  progress_meter: 85,
  product_tour: 1,
  new_platform_agreement: 1,
  new_platform_agreement_signature: null,
  otp_order_balance: 3,
  canvas_otp_count: 0,
  cs_message_read_count: 0,
  total_invoice_created: 4,
  total_quote_created: 4,
  call_flag: 1,
  stripe_status: 'completed',
  stripe_details_submitted: 1,
  is_stripe_visible: 1,
  credit_card: 0,
  credit_card_customer_id: null,
  insta_user_id: null,
  insta_link: '',
  instagram_visible: 1,
  facebook_link: '',
  wallet_amount: 0,
  referral_code: null,
  tag_id: '',
  sub_category_id: '',
  threshold_amount: 500,
  deposit_in_percentage: 30,
  description: '',
  open_to_projects: '[]',
  cover_image: '',
  id_proof_link: '',
  user_profile_name: null,
};

/** Neither live nor asked anything yet. The payout account is asked for once the quiz is passed. */
export const justRegistered = {
  activate_date: null,
  is_visible: 0,
  quiz: 'start',
  product_tour: 0,
  is_accepted_terms: 0,
  email_verified: 0,
  new_platform_agreement: 0,
  total_invoice_created: 0,
  total_quote_created: 0,
  is_stripe_visible: 0,
  stripe_account_id: null,
  stripe_status: '',
  stripe_details_submitted: null,
  stripe_connect_date: null,
} as const;

export function account(record: SellerRecord, suspended = false): Account {
  const connected = Boolean(record.stripe_account_id);
  return {
    password: PASSWORD,
    suspended,
    record: { ...common, ...record },
    service: {},
    projectEmails: Boolean(record.activate_date),
    payout: { charges_enabled: connected, details_submitted: connected, payouts_enabled: connected },
  };
}

export function accountByEmail({ accounts }: Data, email: unknown) {
  const wanted = String(email).trim().toLowerCase();
  return accounts.find(({ record }) => record.email?.toLowerCase() === wanted);
}

/** Tokens outlive a restart of the sandbox, as a seller's would. */
export const tokenOf = ({ record }: Account) => `sandbox-${record.seller_id}`;

export function sellerOf({ accounts }: Data, authorization = '') {
  return accounts.find((each) => !each.suspended && authorization === `Bearer ${tokenOf(each)}`);
}
