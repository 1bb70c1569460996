/*
 * Opens the calling dialog, or says in a message why it can't. The archive is checked first, so an
 * archived order gets that message even while order actions are suspended.
 */
import { ShowMessage } from '@/core/notices';
import type { OrderDetails } from '@/core/records';
import { actions, getState } from '@/core/store';
import { isArchived } from '@/domain/orderFacts';
import { hideSheet } from '@/widgets/sheet';

/** Calls the client, from wherever in the order it is asked for. */
export async function showCallModal(order: OrderDetails | undefined) {
  if (isArchived(order)) ShowMessage.message('You have marked this order as not intereseted');
  else if (getState().suspendOrderActions)
    ShowMessage.message('Please Review Membership to perform this action');
  else {
    // Awaited, so that the dialog is asked for only after the hiding of the sheet has resolved.
    await hideSheet('project_details_actionsheet');
    actions.showCallingModal({ displayCallingModal: true });
  }
}
