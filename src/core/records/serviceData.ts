import type { SellerDetails } from './seller';
import type { Amount, ServerText } from './values';

export interface ServiceCategory {
  category_id: number;
  category_name: string;
}

export interface ServiceSubCategory {
  id: number;
  category_id: number;
  sub_category_name: string;
}

export interface ServiceTag {
  tag_id: number;
  tag_name: string;
  category_id: number | null;
  sub_category_id: number | null;
}

/** A category's minimum amount (`title` null), or one of its packages or listings. */
export interface SellerPricing {
  id: number;
  category_id: number | string;
  sub_category_id?: number | string | null;
  title?: ServerText;
  description?: ServerText;
  tagline?: ServerText;
  price?: Amount;
  status?: ServerText;
  is_deleted?: number | null;
  attendees_will_get?: ServerText;
  attendees_should_bring?: ServerText;
}

export interface SellerImageCount {
  category_id: number;
  image_count: number;
}

export interface BankAccount {
  id: number | string;
  account_holder_name?: ServerText;
  account_number?: ServerText;
  bank_name?: ServerText;
  bank_code?: ServerText;
  swift_code?: ServerText;
  ach_routing?: ServerText;
  iban?: ServerText;
  ifsc_code?: ServerText;
  institution_number?: ServerText;
  transit_number?: ServerText;
}

/** What the server keeps beside the seller's record. */
export interface CommonServiceForSeller {
  sellerInfo?: SellerDetails[];
  sellerPricing?: SellerPricing[] | null;
  artInfo?: { total_image?: number | null }[];
  bankInfo?: unknown;
  all_tags?: ServiceTag[];
  photography_images_count?: { sub_category_id: number; image_count: number }[];
  all_service_sub_categories?: ServiceSubCategory[] | '' | null;
  buy_art_count?: { buy_art_count?: number | null }[];
}
