import { ShowMessage } from '@/core/notices';
import type { OrderDetails } from '@/core/records';
import { actions, useStore } from '@/core/store';
import { isArchived } from '@/domain/orderFacts';
import { mayActOrTell, useOpenOrder } from '@/screens/openOrder';
import { hideSheet } from '@/widgets/sheet';

async function callClient(order: OrderDetails | undefined) {
  if (isArchived(order)) ShowMessage.message('You have marked this order as not intereseted');
  else if (mayActOrTell()) {
    await hideSheet('project_details_actionsheet');
    actions.showCallingModal({ displayCallingModal: true });
  }
}

/** How the client is called from wherever in the order, and whether this order offers it. */
export function useCall() {
  const { order } = useOpenOrder();
  const isOffered = useStore((state) => state.displayNumber === true) && Boolean(order?.mobile);
  return {
    canCall: isOffered,
    showCallModal: () => void callClient(order),
  };
}
