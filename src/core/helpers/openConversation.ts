import type { Id } from '@/core/api';
import { open } from '@/core/navigation';
import type { OrderConversationParams } from '@/core/records';
import { getSeller, getState } from '@/core/store';

/** Opens an order by its number. Whoever knows its client hands that on, as `clientOf` gives it. */
export const openConversation = (orderId: Id, client: Partial<OrderConversationParams> = {}) =>
  open('OrderConversation', {
    ...client,
    orderId,
    isRead: true,
    artistEmail: getSeller()?.email ?? undefined,
    orderStatusList: getState().orderStatusList,
  });
