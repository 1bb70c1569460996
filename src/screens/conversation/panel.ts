import { ShowMessage } from '@/core/notices';
import type { OrderDetails } from '@/core/records';
import { getState } from '@/core/store';
import { isArchived } from '@/domain/orderFacts';
import { Invoice } from '@/screens/offers';
import { useOpenOrder } from '@/screens/openOrder';

/** An archived order is only read. */
export const hasPanel = (order: OrderDetails | undefined) => Invoice !== undefined && !isArchived(order);

/** What the chat can open in the order panel; nothing while there is none. */
export function usePanel() {
  const { order, askPanel } = useOpenOrder();
  if (!hasPanel(order)) return {};
  return {
    createOffer() {
      if (getState().suspendOrderActions)
        ShowMessage.message('Please Review Membership to perform this action');
      else askPanel('offer');
    },
    updateShippingInformation: () => askPanel('shipping'),
  };
}
