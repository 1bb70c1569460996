import { daysSince, serverDate } from '@/core/dates';
import type { SellerDetails } from '@/core/records';
import { isRejected } from '@/domain/isRejected';

/** What an artist who isn't live yet is waiting for; nothing on the day of their registration. */
export function noticeFor(seller: SellerDetails, now: Date) {
  if (seller.is_visible !== 0) return undefined;
  return seller.progress_meter === 100 ? delayNotice(seller) : pendingNotice(seller, now);
}

function pendingNotice({ created_date, activate_date, email_verified }: SellerDetails, now: Date) {
  const created = serverDate(created_date);
  if (!created || daysSince(created, now) < 1) return undefined;
  if (activate_date !== null)
    return 'Your profile is pending! Finish completing your profile to be reviewed.';
  const email = email_verified === 0 ? ', and verify your email address' : '';
  return `Ready to join the community? Complete your profile, Connect your Instagram and Government ID, Upload your best work to your portfolio${email}.`;
}

function delayNotice(seller: SellerDetails) {
  const { otp_order_balance: left } = seller;
  if (isRejected(seller) || left === undefined || (left !== null && left < 3)) return undefined;
  return "Owing to the overwhelming demand, we want to inform you that the application process may experience delays, resulting in a longer wait for artists to become active on our platform. Bear with us and you'll be notified once you are live.";
}

export const mayConnectInstagram = ({ insta_user_id, instagram_visible }: SellerDetails) =>
  insta_user_id === null && instagram_visible === 1;

/** Only an artist who has been asked and hasn't agreed yet. */
export const mustAcceptTerms = ({ is_accepted_terms: accepted }: SellerDetails) => String(accepted) === '0';
