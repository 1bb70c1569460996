import { useState } from 'react';

import { useList } from '@/core/store';
import { isSoldArtwork } from '@/domain/orderFacts';

import { useOpenOrder } from '../../openOrder';
import { useDraft, useSendMessage } from '../../sending';
import { tipsApply, useKeywordTips } from '../../tips';
import type { Conversation } from '../openConversation';

const NEW = 1;

/** What the seller is writing in the open order, the tips that it calls up, and how it is sent. */
export function useAnswer(conversation: Conversation) {
  const { orderId, order, state } = useOpenOrder();
  const seller = useList((list) => list.sellerDetails[0]);
  const [text, setText] = useDraft(orderId);
  const [raisedStatus, setOrderStatus] = useState<number>();
  const paid = state.buyerPaymentList.length > 0 || isSoldArtwork(order);
  const tips = useKeywordTips({ orderId, text, applies: tipsApply(seller, order, paid) });

  // A first answer moves a new order on; any later status comes with the order.
  const loadedStatus = order?.order_status ?? null;
  const orderStatus = loadedStatus === NEW ? (raisedStatus ?? NEW) : loadedStatus;

  const sending = useSendMessage({
    orderId,
    order,
    paid,
    orderStatus,
    clockAlertDays: state.clockAlertDays,
    closeTips: tips.messageSent,
    checkNotificationPermission: state.checkNotificationPermission,
    showPosted: conversation.showPosted,
    expectMessage: conversation.expectMessage,
    getConversationData: () => conversation.loadNewest(),
    checkOTPDateValidation: state.checkOTPDateValidation,
    setOrderStatus,
  });

  return { text, setText, tips, sending, paid, orderStatus };
}
