import { getState } from '@/core/store';

const openId = () => getState().orderDetails[0]?.order_id;

/** Gives what tells whether the seller, after a wait for the server, is still with the same client. */
export function stillOpen() {
  const before = openId();
  return () => openId() === before;
}
