import type { SellerDetails } from '@/core/records';
import { hasQuietArtworks } from '@/domain/offPlatform';

type Seller = SellerDetails | undefined;

const PAUSED = 'New clients to your profile are currently paused due to Quiet Off-Platform conversations';
const conversations = `${PAUSED}.`;
const threshold = `${PAUSED} having reached the threshold.`;

export const DEMAND =
  'Owing to the overwhelming demand, we want to inform you that the application process may experience delays, ' +
  "resulting in a longer wait for artists to become active on our platform. Bear with us and you'll be notified " +
  'once you are live.';

const hasConversations = (seller: Seller) => seller?.is_visible === 0 && hasQuietArtworks(seller);

const isOverThreshold = (seller: Seller) => seller?.is_visible === 0 && (seller.otp_order_balance ?? 1) <= 0;

export const isComplete = (seller: Seller) => seller?.progress_meter === 100;

/** Why clients can't see the seller yet, as it stands above the jobs. Nothing when the profile is still to do. */
export function noticeAbove(seller: Seller) {
  if (hasConversations(seller)) return conversations;
  if (isOverThreshold(seller)) return threshold;
  return isComplete(seller) ? DEMAND : undefined;
}

/** The same below the last job, where the threshold counts first. */
export const noticeBelow = (seller: Seller) => (isOverThreshold(seller) ? threshold : noticeAbove(seller));

/** In place of the jobs when there are none. */
export const noticeInstead = (seller: Seller) => (isOverThreshold(seller) ? threshold : DEMAND);

/** What a press on a job says. */
export function whyNotYet(seller: Seller) {
  if (hasConversations(seller)) return conversations;
  if (isOverThreshold(seller)) return threshold;
  if (isComplete(seller)) {
    return "Owing to the overwhelming demand, there may be delays in the application process. We appreciate your patience and will notify you once you're live on our platform.";
  }
  if (seller?.activate_date) {
    return 'Your profile is pending! Finish completing your profile to be reviewed.';
  }
  const steps =
    'Ready to join the community? Complete your profile, Connect your Instagram and Government ID, Upload your best work to your portfolio';
  return `${steps}${seller?.email_verified === 0 ? ', and verify your email address' : ''}.`;
}
