import { useRef, useState } from 'react';

import { isSoldArtwork } from '@/domain/orderFacts';
import { StatusId } from '@/domain/orderStatus';
import { useOpenOrder } from '@/screens/openOrder';

import { useSendMessage } from '../../sending';
import type { Conversation } from '../openConversation';

import { checkNotificationPermission } from './checkNotificationPermission';
import type { TipHandle } from './Tip';

/** How what the seller writes in the open order is sent. The text itself is left to those who draw it. */
export function useAnswer(conversation: Conversation) {
  const { orderId, order, state } = useOpenOrder();
  const [raisedStatus, setOrderStatus] = useState<number>();
  const paid = state.buyerPaymentList.length > 0 || isSoldArtwork(order);
  const tip = useRef<TipHandle>(null);

  // A first answer moves a new order on; any later status comes with the order.
  const loadedStatus = order?.order_status ?? null;
  const orderStatus = loadedStatus === StatusId.new ? (raisedStatus ?? loadedStatus) : loadedStatus;

  const sending = useSendMessage({
    orderId,
    order,
    paid,
    orderStatus,
    clockAlertDays: state.clockAlertDays,
    closeTips: () => tip.current?.messageSent(),
    checkNotificationPermission: () => void checkNotificationPermission(order),
    showPosted: conversation.showPosted,
    expectMessage: conversation.expectMessage,
    getConversationData: () => conversation.loadNewest(),
    checkOTPDateValidation: state.checkOTPDateValidation,
    setOrderStatus,
  });

  return { tip, sending, paid, orderStatus };
}
