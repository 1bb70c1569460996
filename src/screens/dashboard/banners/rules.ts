import { dayjs, daysSince, serverDate } from '@/core/dates';
import type { SellerDetails, ServerText } from '@/core/records';
import { CategoryId, isChosen } from '@/domain/categories';
import { isRejected } from '@/domain/isRejected';
import { hasQuietArtworks, isRunningOut } from '@/domain/offPlatform';
import { SubscriptionRole } from '@/domain/tiers';

/** Whether the header says if new leads can come. */
export const hasLeadsStatus = (seller: SellerDetails | undefined): seller is SellerDetails =>
  Boolean(seller && (isRunningOut(seller) || seller.subscription_role === SubscriptionRole.green));

/** Nothing while new leads can come, else what keeps them away. */
export function leadsOffBecause(seller: SellerDetails) {
  // A missing balance counts as none left.
  if ((seller.otp_order_balance ?? 0) < 3 && seller.is_visible === 0)
    return isChosen(seller, CategoryId.mural) ? 'muralsOffPlatform' : 'offPlatform';
  return seller.search_page_visible === 0 ? 'vacation' : undefined;
}

/** What to say about orders that have gone quiet on the platform. */
export function offPlatformNotice(seller: SellerDetails) {
  const isCanvas = hasQuietArtworks(seller);
  if (!isCanvas && !isRunningOut(seller)) return undefined;
  const reason = isCanvas ? '' : ' having reached the threshold';
  const text =
    seller.is_visible === 1
      ? 'Orders marked as Quiet Off-Platform Activity.'
      : `New clients to your profile are currently paused due to Quiet Off-Platform conversations${reason}.`;
  return { text, isCanvas };
}

const SLOW = 48;

/** The whole hours of an average like "50:30:00", once clients wait too long for a reply. */
export function slowResponse(rate: ServerText | undefined) {
  const [hours, minutes, seconds] = (rate ?? '').split(':').map(Number);
  const whole = Math.floor(hours + (minutes * 60 + seconds) / 3600);
  return whole >= SLOW ? whole : undefined;
}

/** How the device remembers the last request for a review. */
export interface LastRequest {
  isSubmitted: string | null;
  date: string | null;
}

/** Whether an artist who was turned down may ask the marketplace to look again. */
export function mayAskForReview(seller: SellerDetails, last: LastRequest, now: Date) {
  const offeredSince = dayjs('2023-01-31');
  const created = serverDate(seller.created_date);
  const start = created?.isAfter(offeredSince) ? created : offeredSince;
  if (!isRejected(seller) || daysSince(start, now) < 90) return false;
  const asked = serverDate(last.date);
  return last.isSubmitted !== 'true' || !asked || daysSince(asked, now) >= 15;
}
