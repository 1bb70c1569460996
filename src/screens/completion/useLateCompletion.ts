import { useSettled } from '@/core/hooks';
import type { OrderDetails } from '@/core/records';

import { hasCompleted } from './hasCompleted';
import { completionOf } from './OrderCompleteModal/rules';

/** A job may be completed without the app hearing of it. Give no order while the seller can still try again. */
export function useLateCompletion(order: OrderDetails | undefined, onArrival: () => unknown) {
  const id = order?.order_id;
  useSettled(id ? [{ what: completionOf(id), hasArrived: () => hasCompleted(id), onArrival }] : []);
}
