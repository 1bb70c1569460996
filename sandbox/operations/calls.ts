/*
 * Answers the calls about phoning and meeting a client. Where an order is named, it is looked up
 * through ownOrder before anything is read or stored. Scheduled meetings go into the events table,
 * from which getOrderEvents reads them back.
 */
import { ok, type Handlers } from './call';
import { ownOrder } from './orders';

export const callOperations: Handlers = {
  requestVoiceCallNumber: (call) => {
    const order = ownOrder(call, call.body.order_id);
    // A number is assigned once and kept; later requests get the same one.
    order.number_assigned ||= '+1 503 555 0199';
    return ok({ number_assigned: order.number_assigned });
  },
  // The token stands beside result, not inside it.
  getTwilioToken: ({ seller }) => ({ ...ok(), token: `voice-${seller.record.seller_id}` }),
  saveConsentToRecord: (call) => {
    ownOrder(call, call.params[0]);
    return ok();
  },
  getReminder: (call) => {
    ownOrder(call, call.params[0]);
    return ok();
  },
  getOrderEvents: (call) => {
    const { order_id } = ownOrder(call, call.params[0]);
    const events = call.data.events.filter((event) => event.order_id === order_id);
    // No events are answered with an empty text in place of an empty list.
    return ok(events.length ? events : '');
  },
  getMeetingUrl: () => ok('https://meet.google.com/abc-defg-hij'),
  scheduleMeetingEvents: (call) => {
    const { data, seller, body } = call;
    const { order_id } = ownOrder(call, body.order_id);
    const event_link = data.file('samples/site visit.ics');
    const id = data.nextId();
    // The body may replace the sample link, but not the ids, which come after it.
    data.events.push({ event_link, ...body, id, order_id, seller_id: seller.record.seller_id });
    return ok({ id });
  },
};
