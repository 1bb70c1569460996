/*
 * Builds the order's second tab and the two functions by which the chat opens something in it.
 * Each function changes the tab and raises a flag; the flags are passed to the panel together with
 * their setters, so the panel can lower them again. An archived order, or one for which no
 * `Invoice` is registered, gets a null panel and neither function.
 */
import { useState } from 'react';

import { ShowMessage } from '@/core/notices';
import { actions, getState } from '@/core/store';
import { isArchived } from '@/domain/orderFacts';

import { embedded } from '../embedded';
import type { OpenOrder } from '../openOrder';

import { jumpTo } from './jumpTo';

/** Puts a document of the order panel beside the message box, once. */
function updateAttachmentString(link: string) {
  const files = getState().attachmentLinksOrder;
  if (!link || files.some((file) => file.link === link)) return;
  // The name is what follows the last slash: 'files/plan.pdf' gives 'plan.pdf'. Without a slash,
  // lastIndexOf gives -1, the slice starts at 0 and the whole link is the name.
  actions.updateAttachmentsLink([...files, { link, name: link.slice(link.lastIndexOf('/') + 1) }]);
}

/** The order's second tab, and what the chat asks it to open. */
export function usePanel(
  open: Pick<OpenOrder, 'orderId' | 'order' | 'userFirst' | 'userLast' | 'dummyOrder' | 'state'>,
) {
  const [createOffer, makeOffer] = useState(false);
  const [updateShippingInformation, addUpdateShippingInformation] = useState(false);
  const { Invoice } = embedded;
  // This return has to stay below the state hooks: React needs the same hooks in each render, and
  // the order may become archived between two of them.
  if (!Invoice || isArchived(open.order)) return { panel: null };

  return {
    createOffer() {
      if (getState().suspendOrderActions) {
        return ShowMessage.message('Please Review Membership to perform this action');
      }
      // `jumpTo` closes the editors, so the wish for a new offer is raised after it.
      jumpTo('invoice');
      makeOffer(true);
    },
    updateShippingInformation() {
      jumpTo('invoice');
      addUpdateShippingInformation(true);
    },
    panel: (
      <Invoice
        {...open}
        createOffer={createOffer}
        makeOffer={makeOffer}
        updateShippingInformation={updateShippingInformation}
        addUpdateShippingInformation={addUpdateShippingInformation}
        updateAttachmentString={updateAttachmentString}
        jumpTo={jumpTo}
      />
    ),
  };
}
