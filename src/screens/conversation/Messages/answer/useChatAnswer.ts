import { useRef, useSyncExternalStore } from 'react';

import { useFollowingStatus } from '@/screens/offers';
import { useOpenOrder } from '@/screens/openOrder';

import { useSendMessage } from '../../sending';
import type { Conversation } from '../createConversation';

import { checkNotificationPermission } from './checkNotificationPermission';
import type { TipHandle } from './Tip';

/** How what the seller writes in the open order is sent. The text itself is left to those who draw it. */
export function useChatAnswer(conversation: Conversation) {
  const { orderId, order, paid } = useOpenOrder();
  const { answered } = useFollowingStatus();
  const tip = useRef<TipHandle>(null);

  const sending = useSendMessage({
    orderId,
    order,
    paid,
    closeTips: () => tip.current?.messageSent(),
    checkNotificationPermission: () => void checkNotificationPermission(order),
    showPosted: conversation.showPosted,
    rows: useSyncExternalStore(conversation.subscribe, () => conversation.current().rows),
    traceOf: conversation.traceOf,
    hasArrived: conversation.hasArrived,
    getConversationData: () => conversation.loadNewest(),
    leadAnswered: answered,
  });
  return { tip, sending };
}
