import { useSyncExternalStore } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { useOpenOrder } from '@/screens/openOrder';

import type { Conversation } from '../createConversation';

import { awaitsReview, clockAlertDays, isQuiet } from './offPlatform';

/** How an order stands that seems to have left the platform, and whether the seller has said why. */
export function useOffPlatform(conversation: Conversation) {
  const { order, orderId, asOf, documents, buyerPaymentList } = useOpenOrder();
  const lastMessage = useSyncExternalStore(conversation.subscribe, conversation.lastMessage);
  const seller = useSeller();
  const answers = useLoad(async () => rowsOf(await ApiCall.counterOTPOrderDetail(orderId)), {
    onFocus: true,
    when: order?.quite_otp === 1 || Boolean(order?.cs_status_date),
  });
  const known = order && asOf;

  return {
    isQuiet: order !== undefined && isQuiet(order, documents, buyerPaymentList),
    clockAlertDays: known ? clockAlertDays(order, seller, lastMessage, asOf) : 0,
    awaitsReview: known ? awaitsReview(order, asOf) : false,
    counterSubmitted: answers.state === 'there',
    reCallApi: () => void answers.reload(),
  };
}
