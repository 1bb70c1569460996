import type { Order } from '../data/orders/order';

import type { Call } from './call';

const names = { gold: 'Gold membership', silver: 'Silver membership' };

/** What completing an order makes of its seller, once. */
export function levelsOf({ seller }: Call, order: Order) {
  const { earns } = order;
  if (order.order_status !== 7 || !earns) return { top_artist_level: false, pro_level: false };
  delete order.earns;
  Object.assign(seller.record, {
    subscription_role: 1,
    subscription_role_name: names[earns],
    super_artist: earns === 'gold' ? 1 : 0,
  });
  return { top_artist_level: earns === 'gold', pro_level: true };
}
