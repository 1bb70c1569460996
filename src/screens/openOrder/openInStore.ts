import type { Id } from '@/core/api';
import { refreshStatuses } from '@/core/refresh';
import { actions, getState } from '@/core/store';
import { closeEditors } from '@/domain/orderEditors';

import { refreshMeetings } from './refreshMeetings';

/** The tabs and the rows come first. */
const UNTIL_MEETINGS = 800;

/** What an order left in the store would call its client, or open its dialogs, from the next one. */
function forgetOrder() {
  actions.updateNumberForCall({ displayNumber: null, number: null });
  actions.updateCallingName({ firstName: '', lastName: '' });
  actions.showActionSheet(false);
  actions.showAddNotesIcon({ showAddNotesIcon: false, orderNotes: '' });
  actions.setActiveOrderConvTab('chat');
  actions.setOrderEvents([]);
  actions.suspendOrderActions({ suspendOrderActions: false, suspendOrderActionType: '' });
  actions.setOrderDetails([]);
  actions.updateAttachmentsLink([]);

  actions.showCallingModal({ displayCallingModal: false });
  actions.showCallStatusModal({ showCallStatusModal: false, callDuration: '', callError: '' });
  actions.addNotesModalVisibility({ showNotesModal: false, reloadOrderDetails: false });
  actions.showOrderEventsModal(false);
  actions.reloadConversation(false);
  actions.showInvoiceTour(false);
  actions.setProductTourFinal(false);
  closeEditors();
}

/** Fetches what the store should know while the order is open, and gives what takes it out again. */
export function openInStore(orderId: Id, dummyOrder: boolean) {
  let open = true;
  if (!getState().orderStatusList.length) void refreshStatuses();

  const fetchMeetings = () => void refreshMeetings(orderId, () => open);
  const timer = dummyOrder ? undefined : setTimeout(fetchMeetings, UNTIL_MEETINGS);

  return () => {
    open = false;
    clearTimeout(timer);
    forgetOrder();
  };
}
