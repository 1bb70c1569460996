import type { ServerDate, ServerText } from './values';

interface Reviewer {
  /** Only of a registered client. */
  user_id?: number | null;
  email?: ServerText;
  first_name?: ServerText;
  last_name?: ServerText;
  /** What someone else called themselves. */
  first_name_nonuser?: ServerText;
  last_name_nonuser?: ServerText;
}

interface Project {
  order_id?: number | null;
  project_type?: ServerText;
  category_name?: ServerText;
  /** Where it was; the job's place comes first. */
  job_city?: ServerText;
  city?: ServerText;
  job_country?: ServerText;
  country?: ServerText;
}

/** What someone says about the seller. */
export interface Review extends Reviewer, Project {
  id: number;
  seller_id?: number;
  seller_first_name?: ServerText;
  /** Stars, up to 5, as the next three, which may be missing. */
  ratings?: number | null;
  communication_rating?: number | null;
  completion_rating?: number | null;
  quality_rating?: number | null;
  feedback?: ServerText;
  /** File links joined by commas. */
  uploaded_img?: ServerText;
  /** The picture made for sharing it; empty until there is one. */
  review_image?: ServerText;
  /** "public" is marked as such. */
  type?: ServerText;
  created_date?: ServerDate;
}

/** The seller's own report about a finished order. */
export interface Experience {
  id: number;
  /** File links joined by commas. */
  uploaded_img?: ServerText;
}

/** What both sides say about an order. */
export interface OrderReviews {
  sellerReviews?: Experience[];
  buyerReviews?: Review[];
}
