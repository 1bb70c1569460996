import type { CommonServiceForSeller, SellerDetails } from '../../src/core/records';
import { DAY, stamp } from '../clock';

import type { Data } from '.';

export interface Account {
  password: string;
  /** Paused: every sign-in is refused with the account's own details. */
  suspended: boolean;
  record: SellerDetails;
  /** What a test put in place of the service data that the marketplace would work out. */
  service: Partial<CommonServiceForSeller>;
  /** The rows of the push preferences, as the app saved them. */
  pushSettings?: object[];
  noReminders?: boolean;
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

const melbourne: Partial<SellerDetails> = {
  country: 'Australia',
  country_id: 2,
  country_name: 'Australia',
  country_abbra_name: 'AU',
  city: 'Melbourne',
  area: 'Victoria',
  address: '14 Johnston Street',
  full_address: '14 Johnston Street, Fitzroy VIC 3065, Australia',
  pincode: '3065',
  lat: -37.7984,
  lng: 144.9783,
  full_location: 'Fitzroy, Victoria, Australia',
  local_city_id: 7,
  local_city_name: 'Victoria',
  currency: 'AUD',
  currency_sign: '$',
};

const portland: Partial<SellerDetails> = {
  country: 'United States',
  country_id: 1,
  country_name: 'United States',
  country_abbra_name: 'US',
  city: 'Portland',
  area: 'Oregon',
  address: '820 SE Alder Street',
  full_address: '820 SE Alder Street, Portland, OR 97214, USA',
  pincode: '97214',
  lat: 45.5179,
  lng: -122.6573,
  full_location: 'Portland, Oregon, United States',
  local_city_id: 38,
  local_city_name: 'Oregon',
  currency: 'USD',
  currency_sign: '$',
};

export function account(record: SellerDetails, suspended = false): Account {
  const connected = Boolean(record.stripe_account_id);
  return {
    password: PASSWORD,
    suspended,
    record: { ...common, ...record },
    service: {},
    payout: { charges_enabled: connected, details_submitted: connected, payouts_enabled: connected },
  };
}

export function accounts(now: Date, file: (name: string) => string): Account[] {
  const ago = (days: number) => stamp(now.getTime() - days * DAY);
  return [
    account({
      ...melbourne,
      seller_id: 101,
      first_name: 'Mara',
      last_name: 'Lindqvist',
      email: 'muralist@quellary.test',
      mobile: '+61491570156',
      profile_name: 'Mara Lindqvist Murals',
      profile_image: file('people/mara.png'),
      created_date: ago(1700),
      activate_date: ago(1690),
      service_id: '1,32,40',
      tag_id: '1,2,6',
      artist_type: 'mural',
      subscription_role: 4,
      subscription_role_name: 'Green membership',
      subscribed: 'active',
      completed_first_commission: 1,
      top_rated: 1,
      mural_master: 1,
      new: 0,
      referral_code: 'MARA101',
      wallet_amount: 50,
      price_per_sqrm: 120,
      typical_charge_for_mural_project: 4500,
      description:
        'Large walls are my favourite place to work. I have painted schools, cafés and laneways since 2014.',
      stripe_account_id: 'acct_sandbox_101',
      stripe_connect_date: ago(900),
      new_platform_agreement_date: ago(300),
    }),
    account({
      ...portland,
      seller_id: 102,
      first_name: 'Theo',
      last_name: 'Okafor',
      email: 'photographer@quellary.test',
      mobile: '+15035550142',
      profile_name: 'Theo Okafor Photography',
      profile_image: file('people/theo.png'),
      created_date: ago(400),
      activate_date: ago(390),
      service_id: '47',
      sub_category_id: '99,101',
      tag_id: '201,204',
      artist_type: 'non_mural',
      subscription_role: 3,
      subscription_role_name: 'Gold (PAYG)',
      subscribed: 'active',
      credit_card: 1,
      credit_card_customer_id: 'cus_sandbox_102',
      photography_experience: 8,
      photography_paid_before: 1,
      photography_studio_set_up: 1,
      description: 'Weddings, portraits and small brands, in natural light wherever it can be had.',
      stripe_account_id: 'acct_sandbox_102',
      stripe_connect_date: ago(380),
      new_platform_agreement: 0,
    }),
    account({
      ...melbourne,
      seller_id: 103,
      first_name: 'Noor',
      last_name: 'Haddad',
      email: 'newcomer@quellary.test',
      mobile: '+61491570157',
      profile_name: 'Noor Haddad',
      profile_image: '',
      created_date: ago(3),
      activate_date: null,
      service_id: '32',
      artist_type: 'non_mural',
      is_visible: 0,
      quiz: 'start',
      progress_meter: 25,
      product_tour: 0,
      is_accepted_terms: 0,
      email_verified: 0,
      new_platform_agreement: 0,
      total_invoice_created: 0,
      total_quote_created: 0,
      stripe_account_id: null,
      stripe_status: '',
      stripe_details_submitted: null,
      stripe_connect_date: null,
    }),
    account({
      ...melbourne,
      seller_id: 104,
      first_name: 'Piet',
      last_name: 'Vermeulen',
      email: 'rejected@quellary.test',
      mobile: '+61491570158',
      profile_name: 'Piet Vermeulen',
      profile_image: '',
      created_date: ago(200),
      activate_date: null,
      seller_role: 1,
      service_id: '35',
      artist_type: 'non_mural',
      is_visible: 0,
      find_jobs_visible: 0,
      progress_meter: 60,
      total_invoice_created: 0,
      total_quote_created: 0,
      stripe_account_id: null,
      stripe_status: '',
      stripe_details_submitted: null,
    }),
    account(
      {
        ...melbourne,
        seller_id: 105,
        first_name: 'Ada',
        last_name: 'Kowalczyk',
        email: 'paused@quellary.test',
        mobile: '+61491570159',
        profile_name: 'Ada Kowalczyk',
        profile_image: '',
        created_date: ago(600),
        activate_date: ago(590),
        service_id: '1',
        artist_type: 'mural',
      },
      true,
    ),
    account({
      ...melbourne,
      seller_id: 106,
      first_name: 'Bruno',
      last_name: 'Castellano',
      email: 'busy@quellary.test',
      mobile: '+61491570110',
      profile_name: 'Castellano Sign & Wall',
      profile_image: '',
      created_date: ago(1500),
      activate_date: ago(1490),
      service_id: '1',
      artist_type: 'mural',
      subscription_role: 4,
      subscription_role_name: 'Green membership',
      subscribed: 'active',
      new: 0,
      stripe_account_id: 'acct_sandbox_106',
      stripe_connect_date: ago(900),
    }),
  ];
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
