import { ApiCall } from '@/core/api';
import type { QuietOtpOrder } from '@/core/records';
import { refreshSeller } from '@/core/refresh';

/** The seller has seen what the marketplace had to say about these orders. */
export async function markRead(orders: QuietOtpOrder[]) {
  const unread = orders.filter(({ is_cs_message_read }) => is_cs_message_read === 0);
  const replies = await Promise.all(
    unread.map(({ order_id }) => ApiCall.markCSMessageAsRead(order_id, { is_cs_message_read: 1 })),
  );
  // Their record counts the messages that are left.
  if (replies.some((reply) => reply?.data?.success)) void refreshSeller();
}
