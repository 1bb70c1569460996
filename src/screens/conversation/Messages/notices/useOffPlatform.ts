import { useSyncExternalStore } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { useOpenOrder } from '@/screens/openOrder';

import type { Conversation } from '../createConversation';

import { awaitsReview, clockAlertDays, isQuiet } from './offPlatform';

/** How an order stands that seems to have left the platform, and whether the seller has said why. */
export function useOffPlatform(conversation: Conversation) {
  const { order, orderId, asOf, offers, documents, buyerPaymentList } = useOpenOrder();
  const hasMessages = useSyncExternalStore(
    conversation.subscribe,
    () => conversation.current().newest === 'there',
  );
  const lastMessage = useSyncExternalStore(conversation.subscribe, conversation.lastMessage);
  const seller = useSeller();
  const answers = useLoad(async () => rowsOf(await ApiCall.counterOTPOrderDetail(orderId)), {
    onFocus: true,
    when: order?.quite_otp === 1 || Boolean(order?.cs_status_date),
  });
  // While its offers are missing, nobody can tell whether the client has paid.
  const known = order && asOf && offers.data;

  return {
    isQuiet: known ? isQuiet(order, documents, buyerPaymentList) : false,
    clockAlertDays: known && hasMessages ? clockAlertDays(order, seller, lastMessage, asOf) : 0,
    awaitsReview: known ? awaitsReview(order, asOf) : false,
    counterSubmitted: answers.state === 'there',
    reCallApi: () => void answers.reload(),
  };
}
