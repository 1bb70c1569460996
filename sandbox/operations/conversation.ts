import { stamp } from '../clock';
import { clients } from '../data/clients';

import { no, ok, type Call, type Handlers } from './call';
import { ownOrder, page } from './orders';

/** The newest first; of two at the same second the later one. */
function conversationOf({ data }: Call, orderId: number) {
  return data.messages
    .filter(({ order_id }) => order_id === orderId)
    .sort((one, other) =>
      one.created_date === other.created_date
        ? other.id - one.id
        : one.created_date < other.created_date
          ? 1
          : -1,
    );
}

export const conversationOperations: Handlers = {
  getConversationByOrderV2: (call) => {
    const [id, number, size] = call.params;
    return ok(page(conversationOf(call, ownOrder(call, id).order_id), number, size));
  },
  markAsReadOrderConversation: (call) => {
    const message = call.data.messages.find(({ id }) => id === Number(call.params[0]));
    if (!message) return no('There is no such message');
    ownOrder(call, message.order_id);
    message.is_read = 1;
    return ok();
  },
  updateOrderConversationIsRead: (call) => {
    const { order_id } = ownOrder(call, call.body.order_id);
    const last = conversationOf(call, order_id).find(({ message_from }) => message_from === 'B');
    if (last) last.is_read = 0;
    return ok();
  },
  sendMessageV2: (call) => {
    const { order_id, message, chat_img, sent_via } = call.body;
    const order = ownOrder(call, order_id);
    if (order.is_archive) return no('This order is archived');
    if (!message && !chat_img) return no('Message is Required');
    const sent = {
      id: call.data.nextId(),
      order_id: order.order_id,
      message,
      message_from: 'S',
      is_read: 0,
      event_status: '',
      sent_via,
      created_date: stamp(call.now),
      chat_img,
      call_id: null,
      notification_id: null,
    };
    call.data.messages.push(sent);
    return ok(sent);
  },
  /** Only for those leads whose contact details the seller bought. */
  getBuyerDetails: ({ data, seller, body }) => {
    const client = clients.find(({ user_id }) => user_id === Number(body.user_id));
    const { seller_id } = seller.record;
    const leads = data.orders.filter((order) => order.seller_id === seller_id && order.purchased === 'true');
    const jobs = data.jobs.filter(({ id }) =>
      data.purchases.some((purchase) => purchase.seller_id === seller_id && purchase.job_id === id),
    );
    const bought = [...leads, ...jobs].some(({ user_id }) => user_id === client?.user_id);
    return ok(client && bought ? { email: client.email, mobile: client.mobile } : []);
  },
  getOrderAttachments: (call) => {
    const { order_id } = ownOrder(call, call.params[0]);
    const sent = conversationOf(call, order_id).filter(({ chat_img }) => chat_img);
    return ok(
      sent.length ? sent.map(({ id, chat_img, created_date }) => ({ id, chat_img, created_date })) : '',
    );
  },
  /** Words in a file's name stand for what a reader would find in it. */
  analysePdf: ({ body: { pdfLink, pdfName } }) =>
    ok({
      pdfLink,
      pdfName,
      emails_list: /mail/i.test(pdfName) ? ['artist@mail.test'] : [],
      url_list: /website|contact/i.test(pdfName) ? ['www.artist.test'] : [],
      phone_list: /phone/i.test(pdfName) ? ['+61 491 570 156'] : [],
    }),
};
