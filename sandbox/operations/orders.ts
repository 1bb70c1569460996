/*
 * Answers a seller's requests about their orders: the two lists, details, status changes, notes
 * and leads turned down. Handlers that name one order go through ownOrder, which checks the owner
 * and throws a Refusal, while the lists start from ordersOf and join each order with its messages
 * into a summary row. Changes are written straight into the order objects in data, so later calls
 * see them.
 */
import type { OrderStatusListItem, OrderSummary } from '../../src/core/records';
import { stamp } from '../clock';
import type { Data } from '../data';
import type { Account } from '../data/accounts';
import type { Message, Order } from '../data/orders/order';

import { ok, Refusal, type Call, type Handlers } from './call';
import { levelsOf } from './levels';

const statuses: OrderStatusListItem[] = [
  { order_status_id: 1, order_status: 'New', status_type: 'seller', sr_no: 1 },
  { order_status_id: 2, order_status: 'In Conversation', status_type: 'seller', sr_no: 2 },
  { order_status_id: 3, order_status: 'Quoted', status_type: 'seller', sr_no: 3 },
  { order_status_id: 4, order_status: 'Won', status_type: 'seller', sr_no: 4 },
  { order_status_id: 5, order_status: 'Inactive', status_type: 'seller', sr_no: 5 },
  { order_status_id: 6, order_status: 'Completed by Admin', status_type: 'admin', sr_no: 6 },
  { order_status_id: 7, order_status: 'Completed', status_type: 'seller', sr_no: 7 },
  { order_status_id: 8, order_status: 'Lost', status_type: 'admin', sr_no: 8 },
];

export const ordersOf = ({ orders }: Data, { record }: Account) =>
  orders.filter(({ seller_id }) => seller_id === record.seller_id);

/** An order of this seller; another's is as good as none. */
export function ownOrder({ data, seller }: Pick<Call, 'data' | 'seller'>, id: unknown): Order {
  // The id may be a text or a number. One that is not numeric becomes NaN, which equals no
  // order_id and ends in the refusal below.
  const order = data.orders.find(({ order_id }) => order_id === Number(id));
  // A missing order yields undefined here, which also differs from the seller's id, so both cases
  // throw and the return below has a real order.
  if (order?.seller_id !== seller.record.seller_id) throw new Refusal(404, 'There is no such order');
  return order;
}

function summaryOf(order: Order, messages: Message[], { record }: Account) {
  // Dates are compared as texts, so they must share one format that sorts by time. On equal dates
  // the later row in the list wins, and an empty list gives undefined.
  const latest = (rows: Message[]) =>
    rows.reduce<Message | undefined>(
      (last, row) => (last && last.created_date > row.created_date ? last : row),
      undefined,
    );
  // Rows without a message_from are no part of the conversation: they add nothing to its total and
  // never become the latest message.
  const written = messages.filter(({ message_from }) => message_from);
  const message = latest(written);
  const notice = latest(messages.filter(({ notification_id }) => notification_id));
  const call = latest(messages.filter(({ call_id }) => call_id));
  // An answer to a job becomes a conversation when the client writes back.
  const unanswered = order.job_id && written.every(({ message_from }) => message_from === 'S');
  // is_read is a count of the unread messages from 'B', not a yes or no. The conversation dates
  // fall back to the order's own date, so an order without messages still finds its place in the
  // sorted list.
  return {
    order_id: order.order_id,
    user_id: order.user_id,
    user_first: order.first_name,
    user_last: order.last_name,
    user_profile: order.user_profile,
    seller_first: record.first_name,
    seller_last: record.last_name,
    seller_email: record.email,
    created_date: order.created_date,
    order_status: order.order_status,
    job_id: order.job_id || null,
    type_of_order: order.type_of_order,
    total_conversation: unanswered ? 0 : written.length,
    is_read: written.filter(({ message_from, is_read }) => message_from === 'B' && !is_read).length,
    latest_message: message?.message ?? null,
    conversation_date: message?.created_date ?? order.created_date,
    last_contact: message?.created_date ?? order.created_date,
    latest_notification: notice?.notification_content ?? '',
    notification_date: notice?.created_date ?? null,
    call_date: call?.created_date ?? null,
    call_status: call?.call_status ?? '',
    is_flagged: order.is_flagged,
    open_flag: order.open_flag,
    flag_type: order.flag_type,
    open_flag_date: order.open_flag_date,
    close_flag_date: order.close_flag_date,
    quite_otp: order.quite_otp,
    applying_grant: order.applying_grant,
    is_wc_order: order.is_wc_order,
    is_archive: order.is_archive,
    ...('product_tour' in order && { product_tour: order.product_tour }),
  } satisfies OrderSummary;
}

/** The latest activity comes first. */
function summaries({ data, seller }: Call, archived: 0 | 1) {
  // An order without is_archive counts as not archived.
  const orders = ordersOf(data, seller).filter(({ is_archive }) => (is_archive ?? 0) === archived);
  // Each order starts with an empty list, so one pass over the messages groups them, messages of
  // other orders are dropped, and the lookup further down finds a list even for a silent order.
  const conversations = new Map<number, Message[]>(orders.map(({ order_id }) => [order_id, []]));
  for (const message of data.messages) conversations.get(message.order_id)?.push(message);
  // The greatest of the three dates counts, and missing ones are passed over.
  const activity = (row: ReturnType<typeof summaryOf>) =>
    [row.conversation_date, row.notification_date, row.call_date].reduce<string>(
      (last, at) => (at && at > last ? at : last),
      '',
    );
  // The activity is worked out once for each row and dropped again after sorting, so it does not
  // reach the answer.
  return orders
    .map((order) => summaryOf(order, conversations.get(order.order_id)!, seller))
    .map((row) => ({ row, at: activity(row) }))
    .sort((one, other) => (one.at < other.at ? 1 : -1))
    .map(({ row }) => row);
}

/**
 * Pages count from 1: number 3 with size 10 starts at index 20 and ends before 30. A size of zero
 * or no number becomes 10, a number below 1 means the first page, and a page past the end is
 * empty.
 */
export function page<Row>(rows: Row[], number: unknown, size: unknown) {
  const length = Number(size) || 10;
  const start = (Math.max(Number(number), 1) - 1) * length;
  return rows.slice(start, start + length);
}

export const orderOperations: Handlers = {
  getOrderStatusList: () => ok(statuses),
  getOrderBySeller: (call) => ok(summaries(call, 0)),
  getArchivedOrdersList: (call) => ok(page(summaries(call, 1), call.body.page, call.body.limit)),
  // The single order goes out wrapped in a list.
  getOrderDetails: (call) => ok([ownOrder(call, call.params[0])]),
  updateOrderStatus: (call) => {
    const order = ownOrder(call, call.params[0]);
    order.order_status = Number(call.params[1]);
    order.status_updated_on = stamp(call.now);
    // The levels are worked out after the change, from the order with its new status.
    return ok(levelsOf(call, order));
  },
  updateSellerOrderNotes: (call) => {
    ownOrder(call, call.params[0]).seller_notes = call.body.seller_notes;
    return ok();
  },
  notInterestedLead: (call) => {
    // Setting is_archive moves the order from the list of getOrderBySeller to that of
    // getArchivedOrdersList.
    Object.assign(ownOrder(call, call.body.order_id), { is_archive: 1, archive_type: 'not_interested' });
    return ok();
  },
};
