import { ok, type Handlers } from './call';
import { ordersOf } from './orders';

export const dashboardOperations: Handlers = {
  getDashboardKpiCount: ({ data, seller }) => {
    const orders = ordersOf(data, seller).filter(({ is_archive }) => !is_archive);
    const inStatus = (status: number) => orders.filter(({ order_status }) => order_status === status).length;
    const interest = data.followers.filter(({ seller_id }) => seller_id === seller.record.seller_id);
    const ids = new Set(orders.map(({ order_id }) => order_id));
    const unread = data.messages.filter(
      ({ order_id, message_from, is_read }) => ids.has(order_id) && message_from === 'B' && !is_read,
    );
    return ok({
      newLeadsCount: inStatus(1),
      inConversationCount: inStatus(2),
      quotedCount: inStatus(3),
      wonCount: inStatus(4),
      completedCount: inStatus(7),
      adminCompletedCount: inStatus(6),
      totalFollower: interest.filter(({ image_id }) => image_id === null).length,
      totalArtSave: interest.filter(({ image_id }) => image_id !== null).length,
      unReadOrderCount: new Set(unread.map(({ order_id }) => order_id)).size,
    });
  },
  getEventCount: ({ seller }) =>
    ok([{ event: 'Artist Detail Page', eventCount: seller.record.is_visible ? 128 : 0 }]),
};
