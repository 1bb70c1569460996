import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { useTurn } from '@/core/hooks';
import type { OrderConversationParams } from '@/core/records';
import { getSeller } from '@/core/store';
import { usesOffers } from '@/domain/orderFacts';
import { Invoice } from '@/screens/offers';
import { openInStore, OpenOrderProvider, useOrderState, useRequests } from '@/screens/openOrder';

import { Messages } from '../Messages';
import { useConversation } from '../Messages/useConversation';
import { hasPanel } from '../panel';
import { ProjectDetails } from '../project';

import { Dialogs } from './Dialogs';
import { OrderMenu } from './OrderMenu';
import { OrderTabs } from './OrderTabs';
import { useHandOver } from './useHandOver';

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
  const open = { orderId, order, userFirst, userLast, dummyOrder, state, ...useRequests() };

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
        panel={Invoice && hasPanel(order) ? <Invoice /> : null}
      />
      <ProjectDetails />
      <OrderMenu onReport={dummyOrder ? undefined : report} />
      <Dialogs isReporting={isReporting} reportSpamModalOff={() => setReporting(false)} />
    </OpenOrderProvider>
  );
}
