import { ShowMessage } from '@/core/notices';
import type { OrderDetails } from '@/core/records';
import { getState } from '@/core/store';
import { isArchived, usesOffers } from '@/domain/orderFacts';
import { useOpenOrder } from '@/screens/openOrder';

/** An archived order is only read. Older ones have no panel yet: theirs shows quotes and invoices. */
export const hasPanel = (order: Pick<OrderDetails, 'created_date' | 'is_archive'>) =>
  usesOffers(order.created_date) && !isArchived(order);

/** What the chat can open in the order panel; nothing while there is none. */
export function usePanel() {
  const { order, askPanel } = useOpenOrder();
  if (!order || !hasPanel(order)) return {};
  function makeOffer() {
    if (getState().suspendOrderActions)
      ShowMessage.message('Please Review Membership to perform this action');
    else askPanel('offer');
  }
  return {
    createOffer: makeOffer,
    updateShippingInformation: () => askPanel('shipping'),
  };
}
