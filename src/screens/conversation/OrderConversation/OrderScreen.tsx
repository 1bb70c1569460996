import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import type { OrderConversationParams } from '@/core/records';
import { getSeller } from '@/core/store';
import { usesOffers } from '@/domain/orderFacts';

import { embedded } from '../embedded';
import { Messages } from '../Messages';
import { useConversation } from '../Messages/useConversation';
import { OpenOrderProvider } from '../openOrder';
import { showCallModal, useOrderState } from '../orderState';
import { openProjectDetails, ProjectDetails } from '../project';
import { useTurn } from '../useTurn';

import { Dialogs } from './Dialogs';
import { openInStore } from './openInStore';
import { OrderMenu } from './OrderMenu';
import { OrderTabs } from './OrderTabs';
import { useHandOver } from './useHandOver';
import { usePanel } from './usePanel';

export function OrderScreen({ params }: { params: OrderConversationParams }) {
  const { orderId, dummyOrder = false, isRead = true } = params;
  useLayoutEffect(() => openInStore(orderId, dummyOrder), [orderId, dummyOrder]);

  const conversation = useConversation(orderId, isRead);
  const lastMessage = useSyncExternalStore(conversation.subscribe, conversation.lastMessage);
  const state = useOrderState({ orderId, lastMessage, dummyOrder });
  const { order } = state;
  useTurn(useHandOver(params, order, state.isStripeAccountCompleted), () => {
    conversation.comeBack();
    state.reload();
  });

  const userFirst = params.userFirst || order?.first_name || '';
  const userLast = params.userLast || order?.last_name || '';
  const known = { orderId, order, userFirst, userLast, dummyOrder, state };
  const { panel, ...panelActions } = usePanel(known);
  const open = {
    ...known,
    ...panelActions,
    openActionSheet: () => openProjectDetails(state.showCreditCardBlock),
    showCallModal: embedded.MakeCallModal && (() => void showCallModal(order)),
  };

  const [isReporting, setReporting] = useState(false);
  function report() {
    setReporting(true);
    const sellerId = getSeller()?.seller_id;
    MixPanelTrack.reportSpam(sellerId, 'Order', orderId, 'view', 'NA', 'NA', '/order-inquiries');
  }

  return (
    <OpenOrderProvider value={open}>
      <OrderTabs
        titles={{
          chat: 'Chat',
          invoice: usesOffers(order?.created_date ?? params.createdDate) ? 'Offer' : 'Invoice',
        }}
        chat={<Messages conversation={conversation} />}
        panel={panel}
      />
      <ProjectDetails />
      <OrderMenu onReport={embedded.ReportSpamModal && !dummyOrder ? report : undefined} />
      <Dialogs open={open} isReporting={isReporting} reportSpamModalOff={() => setReporting(false)} />
      {state.dialogs}
    </OpenOrderProvider>
  );
}
