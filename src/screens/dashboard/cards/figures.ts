import { returnFormattedAmount } from '@/core/helpers';
import type { AverageReview, CommonServiceForSeller, DashboardKpiCount, SellerDetails } from '@/core/records';

/** What the cards are about. Whatever isn't known is missing. */
export interface Facts {
  seller?: SellerDetails;
  service?: CommonServiceForSeller;
  counts?: DashboardKpiCount;
  /** Null when nobody has written a review yet. */
  rating?: AverageReview | null;
  earnings?: string;
  views?: number;
}

const sum = (...counts: (number | null | undefined)[]) =>
  counts.reduce<number>((all, count) => all + (count ?? 0), 0);

/** 4.25 reads "4.3". Worked out on the digits: as a number it may lie just below the half. */
const oneDecimal = (rating: number) => (Math.round(Number(`${rating}e1`)) / 10).toFixed(1);

export const soldArtworks = (service: Facts['service']) => service?.buy_art_count?.[0]?.buy_art_count ?? 0;

/** The text on each card; nothing while its figure isn't known. */
export const figures = {
  AllActiveLeads: ({ counts }: Facts) =>
    counts && sum(counts.quotedCount, counts.inConversationCount, counts.newLeadsCount, counts.wonCount),
  Quoted: ({ counts }: Facts) => counts?.quotedCount ?? undefined,
  Completed: ({ counts }: Facts) => counts && sum(counts.adminCompletedCount, counts.completedCount),
  Sales: ({ service }: Facts) => service && soldArtworks(service),
  Profile: ({ views }: Facts) => views,
  Transactions: ({ seller, earnings }: Facts) =>
    earnings && `${seller?.currency_sign ?? ''} ${returnFormattedAmount(earnings)}`.trim(),
  Reviews: ({ rating }: Facts) =>
    rating === undefined ? undefined : rating?.avg_rating ? oneDecimal(rating.avg_rating) : 0,
  Followers: ({ counts }: Facts) => counts && sum(counts.totalFollower),
  SavedArts: ({ counts }: Facts) => counts && sum(counts.totalArtSave),
  Portfolio: ({ service }: Facts) => service && sum(service.artInfo?.[0]?.total_image),
  ProgressMeter: ({ seller }: Facts) =>
    seller?.progress_meter == null ? undefined : `${seller.progress_meter}%`,
};

/** Below the rating, once there is one. */
export const reviewCount = (rating: Facts['rating']) => rating && `Reviews ${rating.total_reviews || 0}`;
