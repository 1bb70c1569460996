import type { Id } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { getState } from '@/core/store';

const openId = () => getState().orderDetails[0]?.order_id;

/** Gives what tells whether the seller, after a wait for the server, is still with the same client. */
export function stillOpen() {
  const before = openId();
  return () => openId() === before;
}

/** Tells what has become of an order, and of which one where the seller has gone on to something else. */
export const tellOf = (orderId: Id, news: string) =>
  ShowMessage.message(String(openId()) === String(orderId) ? news : `Order #${orderId}: ${news}`);
