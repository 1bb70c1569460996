import type { OrderConversationParams } from '@/core/records';
import { Loader } from '@/widgets';

import { MessageList } from '../Messages/MessageList';
import { useMessages } from '../Messages/useMessages';
import { OpenOrderProvider } from '../openOrder';
import { useOrderState } from '../orderState';
import { openProjectDetails, ProjectDetails } from '../project';

export function OrderScreen({ params }: { params: OrderConversationParams }) {
  const { orderId, userFirst = '', userLast = '', dummyOrder = false, isRead = true } = params;
  const messages = useMessages(orderId, isRead);
  const state = useOrderState({ orderId, lastMessage: undefined, dummyOrder });
  const openActionSheet = () => openProjectDetails(state.showCreditCardBlock);
  return (
    <OpenOrderProvider
      value={{ orderId, order: state.order, userFirst, userLast, dummyOrder, state, openActionSheet }}
    >
      {messages.newest === 'there' ? <MessageList messages={messages} /> : <Loader />}
      {state.block}
      {state.dialogs}
      <ProjectDetails />
    </OpenOrderProvider>
  );
}
