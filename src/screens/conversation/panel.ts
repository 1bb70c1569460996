import type { OrderDetails } from '@/core/records';
import { isArchived, usesOffers } from '@/domain/orderFacts';
import { mayActOrTell, useOpenOrder } from '@/screens/openOrder';

type Known = Pick<OrderDetails, 'created_date' | 'is_archive'>;

/** Older orders have quotes and invoices in their place, and an archived order is only read. */
export const takesOffers = (order: Known) => usesOffers(order.created_date) && !isArchived(order);

/** What the chat can open in the order panel; nothing while there is none. */
export function usePanel() {
  const { order, askPanel } = useOpenOrder();
  if (!order || isArchived(order)) return {};
  function makeOffer() {
    if (mayActOrTell()) askPanel('offer');
  }
  return {
    createOffer: takesOffers(order) ? makeOffer : undefined,
    updateShippingInformation: () => askPanel('shipping'),
  };
}
