import type { DashboardKpiCount, SellerDetails } from '@/core/records';

/** Without any order nothing can have gone well after a visit. */
export const hasOrders = (counts: DashboardKpiCount) =>
  [
    counts.adminCompletedCount,
    counts.completedCount,
    counts.inConversationCount,
    counts.newLeadsCount,
    counts.quotedCount,
    counts.wonCount,
  ].some(Boolean);

/** Of an average such as "30:15:40"; nothing when there is none. */
export function responseHours(seller: SellerDetails | undefined) {
  const rate = seller?.response_rate ?? '';
  if (!rate) return undefined;
  const [hours, minutes = 0, seconds = 0] = rate.split(':').map((part) => parseInt(part, 10));
  return Math.floor((hours * 3600 + minutes * 60 + seconds) / 3600);
}
