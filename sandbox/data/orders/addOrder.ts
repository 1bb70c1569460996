/*
 * Turns an order seed into an order row with its messages, documents and payments. addOrder counts
 * all hours from the moment of creation, collects the seed's own lines and those that the offers
 * give back, sorts them by time and only then makes messages of them. Unread marks and the order's
 * last update are taken from that sorted list. newOrder uses the same row builder for a bare
 * enquiry.
 */
import type { Data } from '..';
import { HOUR, stamp } from '../../clock';
import type { Account } from '../accounts';
import { categoryName } from '../categories';
import { client } from '../clients';

import { addDocument, addOffer } from './addDocuments';
import type { Message, Order } from './order';
import type { Growing, Line, OrderSeed } from './seed';

const NOTHING = null;

/**
 * Builds the row from the client, the seller's record and the seed. Place and currency are the
 * seller's. seed.more is spread last, so a seed can replace any of the defaults, such as
 * is_archive.
 */
function orderOf(seed: OrderSeed, { record }: Account, created: number, file: Data['file']): Order {
  const buyer = client(seed.client);
  return {
    order_id: seed.id,
    seller_id: record.seller_id,
    seller_first_name: record.first_name,
    seller_last_name: record.last_name,
    user_id: buyer.user_id,
    first_name: buyer.first_name,
    last_name: buyer.last_name,
    user_profile: buyer.picture && file(buyer.picture),
    user_email: buyer.email,
    mobile: buyer.mobile,
    user_as: buyer.user_as,
    company_type: buyer.company_type,
    number_assigned: NOTHING,
    call_flag: record.call_flag,
    user_count_order: 3,
    user_latest_payment_date_difference: 0,
    order_status: seed.status,
    created_date: stamp(created),
    status_updated_on: stamp(created),
    is_archive: 0,
    archive_type: '',
    type_of_order: '',
    purchased: 'false',
    is_accessible: 0,
    membership_customer_type: '',
    is_wc_order: 0,
    has_old_invoice: 0,
    invoice_updated: 1,
    sold_product_id: NOTHING,
    tracking_details: NOTHING,
    seller_notes: NOTHING,
    commission_set_by_admin: 0,
    order_commission: 20,
    job_id: NOTHING,
    job_category_id: seed.category,
    category_id: seed.category,
    category_name: categoryName(seed.category),
    project_name: seed.project,
    project_type: categoryName(seed.category),
    job_description: seed.about,
    art_specific_date: NOTHING,
    deadline_type: '',
    budget: seed.budget ?? NOTHING,
    currency: record.currency,
    job_budget: seed.budget ?? NOTHING,
    job_currency: record.currency,
    job_width: NOTHING,
    job_height: NOTHING,
    job_unit: '',
    surface_in_mind: 'no',
    order_city: record.city,
    order_area: record.area,
    order_country: record.country,
    google_address: record.full_address,
    country_id: record.country_id,
    is_flagged: 0,
    open_flag: 0,
    flag_type: '',
    open_flag_date: NOTHING,
    close_flag_date: NOTHING,
    quite_otp: 0,
    cs_status_date: NOTHING,
    quite_otp_automation_date: NOTHING,
    cs_otp_message: NOTHING,
    applying_grant: 0,
    ...seed.more,
  };
}

/** A row of the conversation, as of the given moment. */
export function messageOf(
  id: number,
  order_id: number,
  [, kind, text, more]: Line,
  created_date: string,
): Message {
  const row = {
    id,
    order_id,
    created_date,
    message: NOTHING,
    chat_img: '',
    call_id: NOTHING,
    notification_id: NOTHING,
  };
  // 'B' marks a message of the client and 'S' one of the seller. Both start as read; addOrder
  // takes that back for the newest ones.
  if (kind === 'B' || kind === 'S') {
    return {
      ...row,
      message: text,
      message_from: kind,
      is_read: 1,
      event_status: '',
      sent_via: 'web',
      ...more,
    };
  }
  // A call uses the row's own id as its call id, and only a completed one has a duration.
  if (kind === 'call')
    return { ...row, call_id: id, call_status: text, call_duration: text === 'completed' ? 312 : 0, ...more };
  // Every other kind becomes a notification, so a mistyped kind ends up here without an error.
  return { ...row, notification_id: id, notification_type: kind, notification_content: text, ...more };
}

/** Adds an order with its conversation, its offers and what was paid for them. */
export function addOrder(growing: Growing, account: Account, seed: OrderSeed) {
  const { data, now } = growing;
  // A fixed date wins over an age in days. An age of 0.04 puts the order about 58 minutes before
  // now.
  const created = seed.created
    ? new Date(seed.created).getTime()
    : now.getTime() - (seed.daysAgo ?? 0) * 24 * HOUR;
  const at = (hours: number) => stamp(created + hours * HOUR);
  const order = orderOf(seed, account, created, data.file);
  const context = { data, account, order, at };
  // addOffer also stores the offer and its payments in data, so calling it has effects beyond the
  // lines it returns.
  const lines = [
    ...seed.lines,
    ...(seed.offers ?? []).flatMap((offer, index) => addOffer(context, offer, index + 1)),
  ];
  seed.quotes?.forEach((quote, index) => addDocument(context, 'quote', quote, index + 1));
  seed.invoices?.forEach((invoice, index) => addDocument(context, 'invoice', invoice, index + 1));
  // Lines of the same hour keep their order, since the sort is stable: the seed's own come before
  // those of its offers.
  lines.sort(([one], [other]) => one - other);

  // Ids are drawn after sorting, so within an order they rise with time.
  const messages = lines.map((line) => messageOf(data.nextId(), seed.id, line, at(line[0])));
  const received = messages.filter(({ message_from }) => message_from === 'B');
  // Marks the client's newest messages. Counting from the length matters, because slice(-0) would
  // take the whole list when nothing is unread. The seed's number must not exceed the messages
  // received.
  for (const message of received.slice(received.length - (seed.unread ?? 0))) message.is_read = 0;
  // The newest message sets the date; an order without any keeps its creation date.
  order.status_updated_on = messages.at(-1)?.created_date ?? order.created_date;
  data.orders.push(order);
  data.messages.push(...messages);
  return order;
}

/** A plain new enquiry, for those who need one more. */
export function newOrder(data: Data, row: Partial<Order>, id: number, now: Date): Order {
  // An unknown seller falls back to the first account. The order is only returned, so the caller
  // has to store it.
  const account = data.accounts.find(({ record }) => record.seller_id === row.seller_id) ?? data.accounts[0];
  const seed: OrderSeed = {
    id,
    client: row.first_name ?? 'Hannah',
    status: 1,
    category: row.category_id ?? 1,
    project: 'New project',
    about: 'A project to talk about.',
    lines: [],
  };
  return orderOf(seed, account, now.getTime(), data.file);
}
