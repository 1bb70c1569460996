import { useRef, useSyncExternalStore } from 'react';

import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import type { OrderDetails } from '@/core/records';
import { push } from '@/device/push';
import { storage } from '@/device/storage';
import { reminderIsDue } from '@/domain/reminderIsDue';
import { useFollowingStatus } from '@/screens/offers';
import { useOpenOrder } from '@/screens/openOrder';
import { showSheet } from '@/widgets/sheet';

import { useSendMessage } from '../../sending';
import type { Conversation } from '../createConversation';

import type { TipHandle } from './Tip';

/** Whoever has just written will want to know of the answer. Asks again a week after a no. */
async function checkNotificationPermission(order: OrderDetails | undefined) {
  if (!order || (await push.isPermitted())) return;
  if (!reminderIsDue(await storage.get('notificationAlertMessageActionSheetDate'), new Date())) return;
  showSheet('notification_alert_actionsheet', { orderDatail: [order] });
  MixPanelTrack.notificationAlert(...sellerFacts(), 'View Alert', 'Send Message');
}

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
