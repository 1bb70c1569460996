import { serverDate } from '@/core/dates';
import {
  otpCounterEntry,
  readJson,
  type Flag,
  type QuietOtpOrder,
  type SellerDetails,
  type ServerDate,
} from '@/core/records';
import { hasQuietArtworks, isRunningOut } from '@/domain/offPlatform';

type Seller = SellerDetails | undefined;

/** What tells whether an order can be answered for. */
export interface Marked {
  quite_otp?: Flag;
  quite_otp_automation_date?: ServerDate;
}

/** The marketplace looks at the order by itself first, and then leaves it some days. */
const answerableFrom = ({ quite_otp_automation_date: review }: Marked, seller: Seller) =>
  serverDate(review)?.add(seller?.super_artist === 1 ? 3 : 2, 'day');

export function isLocked(order: Marked | undefined, seller: Seller, now: Date) {
  // An order that only the system has flagged comes without a record.
  if (!order || order.quite_otp === 1) return false;
  if (order.quite_otp_automation_date === undefined) return true;
  return Boolean(answerableFrom(order, seller)?.isAfter(now));
}

/** The whole days until the order can be answered for; nothing once it has been looked at. */
export const daysRemaining = (order: Marked, seller: Seller, now: Date) =>
  serverDate(order.quite_otp_automation_date)?.isAfter(now)
    ? answerableFrom(order, seller)!.diff(now, 'day')
    : undefined;

/** What the seller has said about an order so far. */
export const answersOf = (order: QuietOtpOrder) => readJson([otpCounterEntry], order.counter_otp_data) ?? [];

/** What stands for the list of quiet orders, and which list that is. Nothing for who needn't care. */
export function countOf(seller: Seller) {
  if (!seller) return undefined;
  if (isRunningOut(seller)) {
    return { label: 'Quiet Off-Platform Limit', count: seller.otp_order_balance!, list: 'limited' } as const;
  }
  if (hasQuietArtworks(seller)) {
    return { label: 'Quiet Off-Platform Orders', count: seller.canvas_otp_count!, list: 'artworks' } as const;
  }
  return undefined;
}
