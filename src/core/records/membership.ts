import { always, asIs, amount, number, text, type Of } from './fields';

type BudgetLimits = {
  [Key in `${string}_accessibility_range_${'mural' | 'non_mural'}`]?: number | null;
};

export type SubscriptionPackage = BudgetLimits & Of<typeof subscriptionPackage>;
export const subscriptionPackage = {
  id: always(number),
  package_name: always(text),
  subscription_role_id: number,
  price_id: text,
  currency: text,
  amount,
};

/** How the seller stands on the way to a higher tier. The checks are true where the server counts it as met. */
export type LevelTracking = Of<typeof levelTracking>;
export const levelTracking = {
  /** In spite of its name the average rating. */
  bad_reviews_count: number,
  bad_reviews_count_check: asIs<boolean>(),
  completed_orders_count: number,
  completed_orders_check: asIs<boolean>(),
  no_incompleted_jobs_check: asIs<boolean>(),
  otp_complete_rate_check: asIs<boolean>(),
  red_flag_orders_count: number,
  red_flag_orders_check: asIs<boolean>(),
  actively_reply_check: asIs<boolean>(),
  platform_earning_check: asIs<boolean>(),
  /** These four come for Gold only. */
  recent_job_done_count: number,
  recent_job_done_check: asIs<boolean>(),
  /** Hours. */
  response_rate: number,
  response_rate_check: asIs<boolean>(),
};

export type TrackLevels = Of<typeof trackLevels>;
export const trackLevels = {
  /** Gold. */
  top_artist_tracking: levelTracking,
  /** Silver. */
  pro_level_tracking: levelTracking,
};

/** Which orders stand between the seller and a tier. */
export type CtaListType = 'incompleted_orders' | 'otp_orders' | 'red_flag_orders' | 'blue_flag_orders';

export type CtaOrderEntry = Of<typeof ctaOrderEntry>;
export const ctaOrderEntry = {
  order_id: always(number),
  /** The client's. */
  first_name: text,
  last_name: text,
};
