import { useState } from 'react';

import type { ShippingUpdate } from '@/core/api';
import type { OrderDetails } from '@/core/records';
import { useLateCompletion } from '@/screens/completion';

import { awaitsCompletion } from '../rules';

import type { useSale } from './useSale';

/** The seller reads first that the sale was saved. */
const UNTIL_COMPLETION = 1000;

/** Offers to complete the order of a sale that has been shipped. */
export function useSaleCompletion({
  sale,
  order,
  reload,
  markSaved,
  markCompleted,
}: ReturnType<typeof useSale>) {
  const [isAsked, setAsked] = useState(false);
  const [completing, setCompleting] = useState<OrderDetails | null>();
  // Only what was tried here: of a try in the order's panel, the client is told from there.
  useLateCompletion(completing === null ? order : undefined, markCompleted);

  // Judged by the records as they have come in since.
  if (isAsked) {
    setAsked(false);
    if (order && awaitsCompletion(sale, order)) setCompleting(order);
  }

  return {
    async offer(saved: ShippingUpdate) {
      markSaved(saved);
      await reload();
      setTimeout(() => setAsked(true), UNTIL_COMPLETION);
    },
    /** The order to complete, as long as that is asked; null from then on. */
    completing,
    close: () => setCompleting(null),
  };
}
