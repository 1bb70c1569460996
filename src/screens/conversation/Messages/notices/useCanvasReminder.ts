import { useEffect, useState } from 'react';

import type { Offer, OrderDetails } from '@/core/records';
import { storage } from '@/device/storage';
import { isShipped } from '@/domain/categories';
import { usesOffers } from '@/domain/orderFacts';
import { isPartlyPaid } from '@/screens/openOrder';

const KEY = 'canvasPaidOrderList';

async function readClosed(): Promise<number[]> {
  try {
    return JSON.parse((await storage.get(KEY)) ?? '[]');
  } catch {
    return [];
  }
}

/** Reminds the seller once in a dialog, and then beside the conversation, that an artwork isn't fully paid. */
export function useCanvasReminder(order: OrderDetails | undefined, offers: Offer[]) {
  const [closed, setClosed] = useState<number[]>();
  const isPending =
    order !== undefined &&
    usesOffers(order.created_date) &&
    (isShipped(order.category_id) || isShipped(order.job_category_id)) &&
    offers.some(isPartlyPaid);

  useEffect(() => {
    void readClosed().then(setClosed);
  }, []);

  const known = order && closed?.includes(order.order_id);

  async function handleCanvasOrderModal() {
    if (!order) return;
    // Another order may have been added since this one was opened.
    const orders = [...new Set([...(await readClosed()), order.order_id])];
    setClosed(orders);
    await storage.set(KEY, JSON.stringify(orders));
  }

  return {
    showCanvasOrderModal: isPending && known === false,
    showCanvasNudge: isPending && known === true,
    handleCanvasOrderModal: () => void handleCanvasOrderModal(),
  };
}
