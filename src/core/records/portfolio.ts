import { always, asIs, amount, date, number, text, type Of } from './fields';

const size = {
  width: amount,
  height: amount,
  unit: text,
};

const place = {
  full_location: text,
  city: text,
  country: text,
  lat: text,
  lng: text,
};

/** A further picture of an artwork, with a record of its own. */
export type SubImage = Of<typeof subImage>;
export const subImage = {
  image_id: always(number),
  image_link: text,
};

/** A post of the Instagram account that the seller has connected. */
export type InstagramPost = Of<typeof instagramPost>;
export const instagramPost = {
  media_url: text,
  media_type: text,
  /** A video's still picture. */
  thumbnail_url: text,
  caption: text,
};

/** One artwork of the seller's portfolio. */
export type PortfolioImage = Of<typeof portfolioImage>;
export const portfolioImage = {
  ...size,
  ...place,
  id: always(number),
  seller_id: always(number),
  category_id: always(number),
  /** 0 for none. */
  sub_category_id: always(number),
  /** An older field, which goes back as it came. */
  subcategory_id: asIs<number>(),
  /** Ids joined by commas. */
  tag_id: text,
  image_link: text,
  image_title: text,
  image_description: text,
  price: amount,
  availability: text,
  /** Names joined by commas, as is the next. */
  collection: text,
  medium: text,
  time_taken: text,
  /** `SubImage[]` as text, to be read where there are any. */
  sub_images: text,
  sub_images_count: number,
  /** How many clients saved it. */
  imageCount: number,
};

/** An artwork that clients have saved. */
export type SavedArtwork = Of<typeof savedArtwork>;
export const savedArtwork = {
  image_id: always(number),
  seller_id: always(number),
  art_name: text,
  image_link: text,
  /** By how many. */
  total_count: number,
};

/** A client who saved an artwork, or follows the seller. */
export type ClientFollower = Of<typeof clientFollower>;
export const clientFollower = {
  user_first_name: text,
  user_last_name: text,
  /** Since when. */
  follow_date: date,
};
