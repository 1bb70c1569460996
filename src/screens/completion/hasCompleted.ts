import { ApiCall, recordOf, type Id } from '@/core/api';
import { StatusId } from '@/domain/orderStatus';

/**
 * Whether the seller's own completion of a job has arrived; nothing when nobody can tell. The marketplace can complete
 * it, too, with a status of its own.
 */
export async function hasCompleted(orderId: Id) {
  const order = recordOf(await ApiCall.getOrderDetails(orderId));
  return order === undefined ? undefined : order?.order_status === StatusId.completed;
}
