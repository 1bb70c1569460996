import type { BankAccount, LinkvaleLink, SellerDetails } from '@/core/records';

import type { Id } from '../operation';

/** Where a seller works, as the places service tells it; what it doesn't know is empty. */
export interface SellerLocation {
  /** The whole line that was picked from the suggestions. */
  location: string;
  city: string;
  state: string;
  country: string;
  lat: number;
  lng: number;
  /** In lower case, with hyphens, as the next. */
  city_url: string;
  country_url: string;
  stateShortName: string;
  countryShortName: string;
}

export interface SellerRegistration {
  FirstName: string;
  LastName: string;
  email: string;
  password: string;
  /** With the dial code. */
  phone: string;
  full_location: string;
  location: SellerLocation;
  /** A JPEG in base64. */
  profile_image: string;
  service_id: string[];
  pricing: { category_id: number; price: string }[];
  /** In percent. */
  deposit: number;
  terms_privacy: boolean;
  referral_code?: string;
}

/** These are kept as text but sent as what they are. */
interface Lists {
  open_to_projects?: string[];
  painting_surfaces?: string[];
  sell?: string[];
  mural_paint_tools?: { tools: string[] };
  certifications?: { certifications: string[]; certificate_height: string } | null;
}

/** The answers that have changed; each field belongs to one of the types. Pictures are JPEGs in base64. */
export interface SellerAnswers extends Partial<Omit<SellerDetails, keyof Lists>>, Lists {
  type: 'seller_info' | 'seller_details' | 'seller_questions';
  location?: SellerLocation;
}

type BankFields = Omit<BankAccount, 'id' | 'account_number' | 'bank_code'>;

/** What doesn't apply in the seller's country is empty. */
export interface NewBankAccount extends Required<BankFields> {
  account_no: string;
  code_bsb: string;
  seller_id: Id;
}

export interface MembershipChoice {
  package_id: Id;
  /** 1 when the package has none. */
  subscription_role_id: Id;
  price_id: Id | null | undefined;
  /** The package's name, or "top" when it has no role. */
  claim: string;
  redirect_url: '/membership';
}

/** Access to one order or one job; the other id is empty. */
export interface AccessPurchase {
  type: 'send_message' | 'post_job';
  order_id: Id;
  job_id: Id;
  amount: number | string;
  currency: string;
}

export interface NewLink extends Pick<LinkvaleLink, 'sequence_id'> {
  type: 'link' | 'heading';
  title: string;
  slug: string;
  /** Headings have none. */
  link?: string;
}
