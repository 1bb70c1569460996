import { always, asIs, amount, number, text, type Of } from './fields';
import { sellerDetails } from './seller';

export type ServiceCategory = Of<typeof serviceCategory>;
export const serviceCategory = {
  category_id: always(number),
  category_name: always(text),
};

export type ServiceSubCategory = Of<typeof serviceSubCategory>;
export const serviceSubCategory = {
  id: always(number),
  category_id: always(number),
  sub_category_name: always(text),
};

export type ServiceTag = Of<typeof serviceTag>;
export const serviceTag = {
  tag_id: always(number),
  tag_name: always(text),
  category_id: number,
  sub_category_id: number,
};

/** A category's minimum amount (`title` null), or one of its packages or listings. */
export type SellerPricing = Of<typeof sellerPricing>;
export const sellerPricing = {
  id: always(number),
  category_id: always(number),
  sub_category_id: number,
  title: text,
  description: text,
  tagline: text,
  price: amount,
  status: text,
  is_deleted: number,
  attendees_will_get: text,
  attendees_should_bring: text,
};

export type SellerImageCount = Of<typeof sellerImageCount>;
export const sellerImageCount = {
  category_id: always(number),
  image_count: always(number),
};

export type BankAccount = Of<typeof bankAccount>;
export const bankAccount = {
  id: always(number),
  account_holder_name: text,
  account_number: text,
  bank_name: text,
  bank_code: text,
  swift_code: text,
  ach_routing: text,
  iban: text,
  ifsc_code: text,
  institution_number: text,
  transit_number: text,
};

/** What the server keeps beside the seller's record. */
export type CommonServiceForSeller = Of<typeof commonServiceForSeller>;
export const commonServiceForSeller = {
  sellerInfo: [sellerDetails],
  sellerPricing: [sellerPricing],
  artInfo: [{ total_image: number }],
  bankInfo: asIs<unknown>(),
  all_tags: [serviceTag],
  photography_images_count: [{ sub_category_id: always(number), image_count: always(number) }],
  all_service_sub_categories: [serviceSubCategory],
  buy_art_count: [{ buy_art_count: number }],
};
