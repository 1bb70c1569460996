/*
 * Turns the server's tracking figures into the rows of requirements for the gold and silver
 * levels, and tells from those rows which level the seller stands at. `goldCriteria` and
 * `silverCriteria` each take their own record out of `TrackLevels` and pass it to the same row
 * builders, with other goals. `projectedLevel` then reads nothing but `earned` from both lists, so
 * percentages and texts can't change the level.
 */
import type { CtaListType, LevelTracking, SellerDetails, TrackLevels } from '@/core/records';

import { CategoryId, isChosen } from './categories';

/** What a tier asks of the seller, and how they stand. */
export interface LevelCriterion {
  title: string;
  description: string;
  /** As the server says; anything but true shows as not met. */
  earned: boolean | null | undefined;
  /** How far the bar is filled, the goal beside it, and where the seller is now. */
  percentage: number;
  goal: string;
  now: string;
  /** The orders that hold the seller back. */
  type?: CtaListType;
}

type Seller = Pick<SellerDetails, 'service_id'> | undefined;

/**
 * Null and undefined give an empty bar and "Not Passed", although `isReached` lets them through: a
 * row can look unmet and still not cost the level.
 */
const allOrNothing = (isMet: boolean | null | undefined) => (isMet ? 100 : 0);
const word = (isMet: boolean | null | undefined) => (isMet ? 'Passed' : 'Not Passed');

/** Met or not, with nothing in between. */
const check = (
  title: string,
  description: string,
  earned: LevelCriterion['earned'],
  type?: CtaListType,
): LevelCriterion => ({
  title,
  description,
  earned,
  percentage: allOrNothing(earned),
  goal: 'Passed',
  now: `${title}: ${word(earned)}`,
  type,
});

/**
 * The bar isn't capped: 7 orders of 5 give 140, and a missing count gives 0. `earned` is the
 * server's own check, not worked out from the count. The goal is a divisor and must not be 0.
 */
const completedOrders = (
  goal: number,
  { completed_orders_count, completed_orders_check }: LevelTracking,
) => ({
  title: `${goal} Orders Completed`,
  description: `Artists should have successfully completed ${goal} or more orders through Quellary Platform.`,
  earned: completed_orders_check,
  percentage: ((completed_orders_count ?? 0) / goal) * 100,
  goal: `${goal} Orders`,
  now: `Current Orders Completed: ${completed_orders_count ?? 0}`,
});

/**
 * Leaves out `percentage`, which each caller has to add. The average rating arrives in
 * `bad_reviews_count`: 4 is shown as "4.0", null or 0 as "0".
 */
const minimumRating = (
  goal: number,
  { bad_reviews_count: rating, bad_reviews_count_check }: LevelTracking,
) => ({
  title: 'Minimum Rating',
  description: `Artists must possess a rating of ${goal} or higher.`,
  earned: bad_reviews_count_check,
  goal: `${goal} Stars`,
  now: `Current Average Rating: ${rating ? rating.toFixed(1) : 0} Stars`,
});

const noIncompleteOrders = ({ no_incompleted_jobs_check }: LevelTracking) =>
  check(
    'No Incomplete Orders',
    'Artists should have no incompleted orders with pending payments.',
    no_incompleted_jobs_check,
    'incompleted_orders',
  );

/** Murals are more often agreed on at the wall, so less is asked of those who paint them. */
function afterVisits(seller: Seller, earned: LevelCriterion['earned'], gap: string): LevelCriterion {
  // Only the wording depends on murals; `earned` comes in already decided.
  const [share, longer] = isChosen(seller, CategoryId.mural)
    ? ['> 25%', '25% or higher.']
    : ['100%', '100%.'];
  const title = `Jobs completed after Phone/Site Visits ${share}`;
  // `now` has to follow the spread, or the text from `check` with its single blank would replace
  // the one with `gap`.
  return {
    ...check(
      title,
      `Jobs that have gone outside the platform to phone calls and site visits should have win % of ${longer}`,
      earned,
      'otp_orders',
    ),
    now: `${title}:${gap}${word(earned)}`,
  };
}

/**
 * An unknown count of red flags isn't none: only 0 itself fills the bar, and a missing count
 * leaves the text blank after the colon.
 */
const lastOnes = (tracking: LevelTracking): LevelCriterion[] => [
  {
    title: 'No Red Flags',
    description: 'No Orders marked as open red flag',
    earned: tracking.red_flag_orders_check,
    percentage: allOrNothing(tracking.red_flag_orders_count === 0),
    goal: '0 Orders',
    now: `Open Red Flags Order Count: ${tracking.red_flag_orders_count ?? ''}`,
    type: 'red_flag_orders',
  },
  check(
    'Be an Active Artist',
    'Reply to invited orders higher than 90%',
    tracking.actively_reply_check,
    'blue_flag_orders',
  ),
  check('Over $3K in Earnings', 'Earn Over $3K on the Quellary Platform', tracking.platform_earning_check),
];

/** `visitsCount` is false where the figure of visits says nothing, as for a seller without any order. */
export function goldCriteria(
  { top_artist_tracking }: TrackLevels,
  seller: Seller,
  visitsCount = true,
): LevelCriterion[] {
  const tracking = top_artist_tracking ?? {};
  // A rating of null fills the bar, while a missing one leaves it empty; 3 of 4 gives 75.
  const { bad_reviews_count: rating, recent_job_done_check: isBooked, response_rate_check } = tracking;
  // When `visitsCount` is false, the row for visits gets a plain false even if the server's check
  // passed, and that alone rules out gold.
  return [
    { ...minimumRating(4, tracking), percentage: rating === null ? 100 : ((rating ?? 0) / 4) * 100 },
    {
      title: 'Booked minimum one project in the last 6 months',
      description: 'Artists should have booked minimum 1 project in the last 6 months',
      earned: isBooked,
      percentage: allOrNothing(isBooked),
      goal: 'Passed',
      now: `Booked Projects in last 6 Months: ${tracking.recent_job_done_count || 0}`,
    },
    noIncompleteOrders(tracking),
    completedOrders(5, tracking),
    {
      title: 'Averate Response Rate',
      description: 'The average response time for artists should be under 24 hours. ',
      earned: response_rate_check,
      percentage: allOrNothing(response_rate_check),
      goal: '24 Hours',
      now: `Current Average Response Rate: ${tracking.response_rate ?? 0} Hours`,
    },
    afterVisits(seller, visitsCount && tracking.otp_complete_rate_check, '  '),
    ...lastOnes(tracking),
  ];
}

export function silverCriteria({ pro_level_tracking }: TrackLevels, seller: Seller): LevelCriterion[] {
  const tracking = pro_level_tracking ?? {};
  return [
    completedOrders(3, tracking),
    noIncompleteOrders(tracking),
    { ...minimumRating(3, tracking), percentage: allOrNothing(tracking.bad_reviews_count_check) },
    afterVisits(seller, tracking.otp_complete_rate_check, ' '),
    ...lastOnes(tracking),
  ];
}

/** A figure that the server doesn't know holds nobody back. */
const isReached = (criteria: LevelCriterion[]) => criteria.every(({ earned }) => earned !== false);

/**
 * Gold is tried first and doesn't ask for silver as well. Checks of true, null and undefined count
 * as reached, one false doesn't, and an empty list is reached too.
 */
export function projectedLevel(silver: LevelCriterion[], gold: LevelCriterion[]) {
  if (isReached(gold)) return 'Gold';
  return isReached(silver) ? 'Silver' : 'Green';
}
