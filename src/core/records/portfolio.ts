import type { Amount, ServerDate, ServerText } from './values';

interface Size {
  width?: Amount;
  height?: Amount;
  unit?: ServerText;
}

interface Place {
  full_location?: ServerText;
  city?: ServerText;
  country?: ServerText;
  lat?: ServerText;
  lng?: ServerText;
}

/** A further picture of an artwork, with a record of its own. */
export interface SubImage {
  image_id: number;
  image_link?: ServerText;
}

/** A post of the Instagram account that the seller has connected. */
export interface InstagramPost {
  media_url?: ServerText;
  media_type?: ServerText;
  /** A video's still picture. */
  thumbnail_url?: ServerText;
  caption?: ServerText;
}

/** One artwork of the seller's portfolio. */
export interface PortfolioImage extends Size, Place {
  id: number;
  seller_id: number;
  category_id: number;
  /** 0 for none. */
  sub_category_id: number;
  /** An older field, which goes back as it came. */
  subcategory_id?: number | null;
  /** Ids joined by commas. */
  tag_id?: number | string | null;
  image_link?: ServerText;
  image_title?: ServerText;
  image_description?: ServerText;
  price?: Amount;
  availability?: ServerText;
  /** Names joined by commas, as is the next. */
  collection?: ServerText;
  medium?: ServerText;
  time_taken?: ServerText;
  /** `SubImage[]` as text, to be read where there are any. */
  sub_images?: ServerText;
  sub_images_count?: number | null;
  /** How many clients saved it. */
  imageCount?: number | null;
}

/** An artwork that clients have saved. */
export interface SavedArtwork {
  image_id: number;
  seller_id: number;
  art_name?: ServerText;
  image_link?: ServerText;
  /** By how many. */
  total_count?: number | null;
}

/** A client who saved an artwork, or follows the seller. */
export interface ClientFollower {
  user_first_name?: ServerText;
  user_last_name?: ServerText;
  /** Since when. */
  follow_date?: ServerDate;
}
