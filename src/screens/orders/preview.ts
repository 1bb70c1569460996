import { formatDate, serverDate } from '@/core/dates';
import type { OrderConversationParams, OrderStatusListItem, OrderSummary, ServerDate } from '@/core/records';
import { callOutcome } from '@/domain/callOutcome';
import { clientName, orderTitle } from '@/domain/clientName';
import { isArchived } from '@/domain/orderFacts';
import { SubscriptionRole } from '@/domain/tiers';
import { timeAgo } from '@/domain/timeAgo';

import { isUnread, unreadCount } from './rules';

type When = ServerDate | undefined;

/** Whether there is such a date and nothing as late on the other side. */
function isLater(date: When, other: When) {
  // Most orders have one date, and reading dates is half of what a row costs.
  const at = serverDate(date);
  if (at === null) return false;
  const than = serverDate(other);
  return than === null || than.isBefore(at);
}

export type Preview = { text: string; call?: 'answered' | 'missed' };

function callPreview({ call_date, call_status, last_contact }: OrderSummary): Preview {
  const outcome = isLater(call_date, last_contact) ? (callOutcome(call_status) ?? '') : '';
  return {
    text: `Voice Call ${outcome} at ${formatDate(call_date, 'LT')}`,
    call: call_status === 'completed' ? 'answered' : 'missed',
  };
}

// A tag without an end is searched for its end once, not again from each sign in it: phones interpret this.
const withoutMarkup = (message: string) =>
  message
    .replace(/<[^>]+(>|$)/g, (tag, end) => (end ? '' : tag))
    .trim()
    .replace(/&nbsp;/gi, '');

const TEASER = 6;

/** Messages are shown whole on the silver tier and without a membership; the others see how they begin. */
function messagePreview(message: string, tier: unknown) {
  const text = withoutMarkup(message);
  const letters = [...text];
  if (tier === undefined || tier === null || tier === SubscriptionRole.silver || letters.length <= TEASER)
    return text;
  return `${letters.slice(0, TEASER).join('')}...`;
}

/** One line on what happened last. */
export function previewOf(order: OrderSummary, tier: unknown): Preview {
  const { call_date, conversation_date, notification_date, latest_message, latest_notification } = order;
  if (isLater(call_date, conversation_date) && isLater(call_date, notification_date))
    return callPreview(order);
  if (isLater(notification_date, conversation_date)) return { text: latest_notification ?? '' };
  return { text: latest_message ? messagePreview(latest_message, tier) : 'Attachment' };
}

/** A call counts before a notice here, even an older one. */
export function latestActivity({ call_date, conversation_date, notification_date }: OrderSummary) {
  return [call_date, notification_date].find((date) => isLater(date, conversation_date)) ?? conversation_date;
}

/** How long ago it was as the row is drawn, and again whenever `refreshes` has grown. */
export const agoNow = (date: When, _refreshes: number) => timeAgo(date, new Date());

interface Told {
  status?: string;
  hasDraft: boolean;
  preview: string;
  ago: string;
}

/** A row in one sentence, for people who hear it: "Omar F, order 5002, New, 2 unread, Hello, 5 min". */
export function saidOf(order: OrderSummary, { status, hasDraft, preview, ago }: Told) {
  const unread = unreadCount(order);
  return [
    clientName(order.user_first, order.user_last).trim(),
    `order ${order.order_id}`,
    status,
    unread && `${unread} unread`,
    hasDraft && 'unsent message',
    order.is_archive === 1 && 'archived',
    preview,
    ago,
  ]
    .filter(Boolean)
    .join(', ');
}

export function conversationParams(
  order: OrderSummary,
  orderStatusList: OrderStatusListItem[],
): OrderConversationParams {
  return {
    title: orderTitle(order.user_first, order.user_last, order.order_id),
    orderId: order.order_id,
    userFirst: order.user_first ?? '',
    userLast: order.user_last ?? '',
    userId: order.user_id,
    isRead: !isUnread(order),
    artistEmail: order.seller_email ?? '',
    orderStatusList,
    createdDate: order.created_date ?? undefined,
    isArchived: isArchived(order),
    dummyOrder: 'product_tour' in order,
  };
}
