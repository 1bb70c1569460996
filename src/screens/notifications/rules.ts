import { dayjs, daysSince, serverDate } from '@/core/dates';
import type { NotificationLog, ServerDate } from '@/core/records';

/** "2 hours ago", and after two weeks the date. */
export function whenText(at: ServerDate | undefined, now: Date) {
  const date = serverDate(at);
  if (!date) return '';
  if (daysSince(date, now) > 15) return date.format('DD/MM/YYYY');
  // A phone whose clock is slow mustn't read "in 5 minutes".
  return (date.isAfter(now) ? dayjs(now) : date).from(now);
}

type Target =
  | { route: 'Badges' | 'Order' | 'Reviews' | 'OpenJob' | 'Sales' }
  | { route: 'OrderConversation'; orderId: number }
  | { route: 'WebViewScreen'; link: string };

const aboutOrders = [
  'order_archive',
  'order_message',
  'order_tip',
  'order_payment',
  'completed_payment',
  'payment_hold',
];

const pages: Record<string, Target> = {
  badge: { route: 'Badges' },
  order_review: { route: 'Reviews' },
  job_reminder: { route: 'OpenJob' },
  buy_art: { route: 'Sales' },
};

/** What a notification leads to, if anything. */
export function targetOf({ type, order_id, redirect_link }: NotificationLog): Target | undefined {
  if (Object.hasOwn(pages, type)) return pages[type];
  const link = type === 'global' ? redirect_link?.trim() : undefined;
  // Whatever else calls itself a link is none.
  if (link && /^https?:\/\//i.test(link)) return { route: 'WebViewScreen', link };
  if (order_id) return { route: 'OrderConversation', orderId: order_id };
  return aboutOrders.includes(type) ? { route: 'Order' } : undefined;
}

/** Notices about quiet orders come from the marketplace, even if they name the client. */
export const isFromClient = ({ type, first_name, last_name }: NotificationLog) =>
  type !== 'quite_otp_notification' && (first_name !== null || last_name !== null);
