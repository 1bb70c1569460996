import { dayjs, serverDate } from '@/core/dates';
import type { ChatMessage, OrderDetails, SellerDetails } from '@/core/records';
import { isSoldArtwork } from '@/domain/orderFacts';

type Order = Pick<OrderDetails, 'quite_otp' | 'cs_status_date' | 'quite_otp_automation_date'>;

/** The order is marked as quiet, and no payment speaks against it. */
export const isQuiet = (order: OrderDetails, documents: object[], paidDocuments: object[]) =>
  order.quite_otp === 1 && !paidDocuments.length && !(isSoldArtwork(order) && documents.length);

const DAY = 24 * 60 * 60 * 1000;

/**
 * How many days the seller still has to come back to an order that seems to have left the platform. 0 when
 * nothing is asked of them: it is too early, too late, or somebody has written.
 */
export function clockAlertDays(
  order: Order,
  seller: SellerDetails | undefined,
  lastMessage: ChatMessage | undefined,
  now: Date,
) {
  const marked = serverDate(order.cs_status_date);
  if (order.quite_otp === 1 || !marked) return 0;
  const automation = serverDate(order.quite_otp_automation_date);
  const base = automation && marked.isBefore(automation) ? automation : marked;
  const [lead, grace] = seller?.super_artist === 1 ? [2, 3] : [1, 2];
  const start = base.add(lead, 'day');
  const written = serverDate(lastMessage?.created_date);
  if (start.isAfter(now) || (written && start.diff(written) <= DAY)) return 0;
  return Math.max(0, start.add(grace, 'day').diff(now, 'day'));
}

/** A date has been set for looking at the order again. */
export const awaitsReview = (order: Order, now: Date) =>
  order.quite_otp !== 1 && Boolean(serverDate(order.quite_otp_automation_date)?.isAfter(dayjs(now)));
