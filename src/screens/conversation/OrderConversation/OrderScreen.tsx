import { useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { useOnTrue } from '@/core/hooks';
import type { OrderConversationParams } from '@/core/records';
import { getSeller } from '@/core/store';
import { isArchived, usesOffers } from '@/domain/orderFacts';
import { Invoice } from '@/screens/offers';
import { jumpTo, useOpenOrder } from '@/screens/openOrder';
import { OrderTour } from '@/screens/tour';
import { layer } from '@/widgets/overlay';

import { Messages } from '../Messages';
import { useConversation } from '../Messages/useConversation';
import { ProjectDetails } from '../project';

import { Dialogs } from './Dialogs';
import { OrderMenu } from './OrderMenu';
import { OrderTabs } from './OrderTabs';
import { useHandOver } from './useHandOver';

export function OrderScreen({ params }: { params: OrderConversationParams }) {
  const { orderId, order, state, dummyOrder, reload } = useOpenOrder();
  const conversation = useConversation(orderId, params.isRead ?? true);
  useOnTrue(useHandOver(params, order), () => {
    // What a push message tells of stands in the chat, and is read before anything else goes out. What is being
    // written is kept.
    jumpTo('chat');
    // An editor has gone by then, with what was open in it.
    setTimeout(() => layer.leave());
    void conversation.refresh();
    void reload();
  });

  // The tabs stand there from the start. Of an order that nobody knows yet, most have offers.
  const created = order?.created_date ?? params.createdDate;
  const mayHavePanel = !params.isArchived && state !== 'empty';
  const hasPanel = order ? !isArchived(order) : mayHavePanel;

  const [isReporting, setReporting] = useState(false);
  function report() {
    setReporting(true);
    const sellerId = getSeller()?.seller_id;
    MixPanelTrack.reportSpam(sellerId, 'Order', orderId, 'view', 'NA', 'NA', '/order-inquiries');
  }

  return (
    <OrderTour hasPanel={hasPanel}>
      <OrderTabs
        titles={{
          chat: 'Chat',
          invoice: !created || usesOffers(created) ? 'Offer' : 'Invoice',
        }}
        chat={<Messages conversation={conversation} />}
        panel={hasPanel ? <Invoice /> : null}
      />
      <ProjectDetails />
      <OrderMenu refresh={conversation.refresh} onReport={dummyOrder ? undefined : report} />
      <Dialogs isReporting={isReporting} reportSpamModalOff={() => setReporting(false)} />
    </OrderTour>
  );
}
