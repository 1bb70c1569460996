export interface DashboardKpiCount {
  newLeadsCount?: number | null;
  inConversationCount?: number | null;
  quotedCount?: number | null;
  wonCount?: number | null;
  completedCount?: number | null;
  /** Counted apart from `completedCount`. */
  adminCompletedCount?: number | null;
  totalFollower?: number | null;
  totalArtSave?: number | null;
  unReadOrderCount?: number | null;
}

export interface AverageReview {
  avg_rating?: number | string | null;
  total_reviews?: number | null;
}

/** Views of the seller's public profile. */
export interface ProfileViews {
  eventCount: number;
}
