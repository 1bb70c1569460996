import { useEffect, useEffectEvent } from 'react';

import type { Id } from '@/core/api';
import { createListeners } from '@/core/listeners';
import type { OrderSummary } from '@/core/records';

import { unreadCount } from './rules';

const { subscribe, tell } = createListeners<[orderId: Id, messages: number]>();

/** When the server is told that so many messages of an order were read. */
export const tellOrderRead = tell;

type Change = (next: (orders: OrderSummary[]) => OrderSummary[]) => void;

/** Counts them as read in a list that is there already: on a slow line it would learn of it under the seller's thumb. */
export function useReadOrders(change: Change) {
  const count = useEffectEvent((orderId: Id, messages: number) =>
    change((orders) =>
      orders.map((order) =>
        String(order.order_id) === String(orderId)
          ? { ...order, is_read: Math.max(0, unreadCount(order) - messages) }
          : order,
      ),
    ),
  );
  useEffect(() => subscribe((...read) => count(...read)), []);
}
