import type { Id } from '@/core/api';
import { getState } from '@/core/store';

const openId = () => getState().orderDetails[0]?.order_id;

/** Gives what tells whether the seller, after a wait for the server, is still with the same client. */
export function stillOpen() {
  const before = openId();
  return () => openId() === before;
}

/** For `useSend`: its notices say which order they are about where the seller has gone on to something else. */
export const ofOrder = (orderId: Id) => ({
  title: `Order #${orderId}`,
  isHere: () => String(openId()) === String(orderId),
});
