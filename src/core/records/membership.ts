import type { Amount, ServerText } from './values';

type BudgetLimits = {
  [Key in `${string}_accessibility_range_${'mural' | 'non_mural'}`]?: number | null;
};

export interface SubscriptionPackage extends BudgetLimits {
  id: number;
  package_name: string;
  subscription_role_id: number | null;
  price_id?: number | string | null;
  currency?: ServerText;
  amount?: Amount;
}

/** How the seller stands on the way to a higher tier. The checks are true where the server counts it as met. */
export interface LevelTracking {
  /** In spite of its name the average rating. */
  bad_reviews_count?: Amount;
  bad_reviews_count_check?: boolean | null;
  completed_orders_count?: number | null;
  completed_orders_check?: boolean | null;
  no_incompleted_jobs_check?: boolean | null;
  otp_complete_rate_check?: boolean | null;
  red_flag_orders_count?: number | null;
  red_flag_orders_check?: boolean | null;
  actively_reply_check?: boolean | null;
  platform_earning_check?: boolean | null;
  /** These four come for Gold only. */
  recent_job_done_count?: number | string | null;
  recent_job_done_check?: boolean | null;
  /** Hours. */
  response_rate?: Amount;
  response_rate_check?: boolean | null;
}

export interface TrackLevels {
  /** Gold. */
  top_artist_tracking?: LevelTracking | null;
  /** Silver. */
  pro_level_tracking?: LevelTracking | null;
}

/** Which orders stand between the seller and a tier. */
export type CtaListType = 'incompleted_orders' | 'otp_orders' | 'red_flag_orders' | 'blue_flag_orders';

export interface CtaOrderEntry {
  order_id: number;
  /** The client's. */
  first_name?: ServerText;
  last_name?: ServerText;
}
