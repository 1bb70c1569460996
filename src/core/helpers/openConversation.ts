import type { Id } from '@/core/api';
import { open } from '@/core/navigation';
import { getSeller, getState } from '@/core/store';

/** For whoever knows no more of an order than its number. */
export const openConversation = (orderId: Id) =>
  open('OrderConversation', {
    orderId,
    isRead: true,
    artistEmail: getSeller()?.email ?? undefined,
    orderStatusList: getState().orderStatusList,
  });
