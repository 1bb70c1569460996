import { stamp } from '../clock';
import type { Order } from '../data/orders/order';

import { ok, type Call, type Handlers } from './call';
import { ordersOf, ownOrder } from './orders';

const answers = ({ counter_otp_data }: Order) => counter_otp_data ?? [];

/** Also those that the marketplace wants to look at again. */
const isListed = ({ quite_otp, quite_otp_automation_date }: Order) =>
  quite_otp === 1 || Boolean(quite_otp_automation_date);

function quiet(call: Call, isOne: (order: Order) => boolean) {
  const orders = ordersOf(call.data, call.seller).filter((order) => isListed(order) && isOne(order));
  if (!orders.length) return ok();
  return ok(
    orders.map((order) => ({
      order_id: order.order_id,
      buyer_first_name: order.first_name,
      buyer_last_name: order.last_name,
      is_cs_message_read: order.is_cs_message_read ?? 1,
      cs_otp_message: order.cs_otp_message,
      counter_otp: answers(order).length,
      counter_otp_data: JSON.stringify(answers(order)),
      quite_otp: order.quite_otp,
      quite_otp_automation_date: order.quite_otp_automation_date,
    })),
  );
}

const lists: Record<string, (order: Order, data: Call['data']) => boolean> = {
  red_flag_orders: ({ open_flag, flag_type }) => Boolean(open_flag) && flag_type !== 'message',
  blue_flag_orders: ({ is_flagged, flag_type }) => Boolean(is_flagged) && flag_type === 'message',
  otp_orders: ({ quite_otp }) => quite_otp === 1,
  incompleted_orders: ({ order_status, order_id }, { payments }) =>
    order_status === 4 && payments.some((payment) => payment.order_id === order_id && !payment.is_approved),
};

/** The orders that keep a seller from meeting one of the criteria of a higher tier. */
export const ordersBehind = ({ data, seller }: Call, type: string) =>
  ordersOf(data, seller).filter((order) => lists[type]?.(order, data));

/** Business that left the marketplace, and the lists of orders that hold a seller back. */
export const offPlatformOperations: Handlers = {
  getQuiteOTPOrdersList: (call) => quiet(call, () => true),
  getCanvasOTPOrderList: (call) =>
    quiet(call, ({ category_id }) => [40, 52, 53].includes(Number(category_id))),
  markCSMessageAsRead: (call) => {
    ownOrder(call, call.params[0]).is_cs_message_read = 1;
    const unread = ordersOf(call.data, call.seller).filter(
      ({ is_cs_message_read }) => is_cs_message_read === 0,
    );
    call.seller.record.cs_message_read_count = unread.length;
    return ok();
  },
  counterOTP: (call) => {
    const order = ownOrder(call, call.body.order_id);
    const answer = {
      ...call.body,
      // The marketplace tells this time in UTC.
      created_at: call.now.toISOString().slice(0, 19).replace('T', ' '),
      counter_type: order.quite_otp === 1 ? 'after_qotp' : 'before_qotp',
    };
    order.counter_otp_data = [...answers(order), answer];
    return ok();
  },
  counterOTPOrderDetail: (call) => ok(answers(ownOrder(call, call.params[0]))),
  getCTAList: (call) => {
    const orders = ordersBehind(call, call.body.type);
    return ok({
      response: orders.map(({ order_id, first_name, last_name }) => ({ order_id, first_name, last_name })),
    });
  },
  reportSpam: ({ data, seller, body, now }) => {
    data.reports.push({
      id: data.nextId(),
      seller_id: seller.record.seller_id,
      created_at: stamp(now),
      ...body,
    });
    return ok();
  },
};
