import { ApiCall, rowsOf, type Id } from '@/core/api';
import { actions } from '@/core/store';

/** Fetches the meetings of an order for the store, as long as the order is open there. */
export async function refreshMeetings(orderId: Id, isOpen: () => boolean) {
  const meetings = rowsOf(await ApiCall.getOrderEvents(orderId));
  if (isOpen() && meetings?.length) actions.setOrderEvents(meetings);
  return meetings;
}
