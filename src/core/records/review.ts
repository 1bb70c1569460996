import { always, date, number, text, type Of } from './fields';

const reviewer = {
  /** Only of a registered client. */
  user_id: number,
  email: text,
  first_name: text,
  last_name: text,
  /** What someone else called themselves. */
  first_name_nonuser: text,
  last_name_nonuser: text,
};

const project = {
  order_id: number,
  project_type: text,
  category_name: text,
  /** Where it was; the job's place comes first. */
  job_city: text,
  city: text,
  job_country: text,
  country: text,
};

/** What someone says about the seller. */
export type Review = Of<typeof review>;
export const review = {
  ...reviewer,
  ...project,
  id: always(number),
  seller_id: number,
  seller_first_name: text,
  /** Stars, up to 5, as the next three, which may be missing. */
  ratings: number,
  communication_rating: number,
  completion_rating: number,
  quality_rating: number,
  feedback: text,
  /** File links joined by commas. */
  uploaded_img: text,
  /** The picture made for sharing it; empty until there is one. */
  review_image: text,
  /** "public" is marked as such. */
  type: text,
  created_date: date,
};

/** The seller's own report about a finished order. */
export type Experience = Of<typeof experience>;
export const experience = {
  id: always(number),
  /** File links joined by commas. */
  uploaded_img: text,
};

/** What both sides say about an order. */
export type OrderReviews = Of<typeof orderReviews>;
export const orderReviews = {
  sellerReviews: [experience],
  buyerReviews: [review],
};
