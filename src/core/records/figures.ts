/*
 * Tables for the seller's counts and averages, each the source of its record type; read by them, a
 * count that came as "7" becomes 7 and an empty text becomes null.
 */
import { number, type Of } from './fields';

export type DashboardKpiCount = Of<typeof dashboardKpiCount>;
export const dashboardKpiCount = {
  newLeadsCount: number,
  inConversationCount: number,
  quotedCount: number,
  wonCount: number,
  completedCount: number,
  /** Counted apart from `completedCount`. */
  adminCompletedCount: number,
  totalFollower: number,
  totalArtSave: number,
  unReadOrderCount: number,
};

export type AverageReview = Of<typeof averageReview>;
export const averageReview = {
  avg_rating: number,
  total_reviews: number,
};

/** Views of the seller's public profile. */
export type ProfileViews = Of<typeof profileViews>;
export const profileViews = {
  eventCount: number,
};
