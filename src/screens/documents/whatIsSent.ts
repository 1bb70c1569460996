import type { Id } from '@/core/api';

import type { Kind } from './rules/price';

/**
 * What everybody calls a document who keeps, sends or deletes it, so that they wait for each other. An order's next
 * one is one thing, whatever number it will get.
 */
export const whatIsSent = (kind: Kind, orderId: Id, count?: number) =>
  `${kind} ${orderId}${count === undefined ? '' : `-${count}`}`;
