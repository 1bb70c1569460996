import type { Data } from '..';
import { HOUR, stamp } from '../../clock';
import { written } from '../../money';
import type { Account } from '../accounts';
import { categoryName } from '../categories';
import { client } from '../clients';
import type { DocumentPart } from '../documents';

import type { Message, Order } from './order';

/** Hours after the order came in; then who wrote, "call" or the type of a notice; then the text or how the call ended. */
export type Line = [hours: number, kind: string, text: string, more?: Partial<Message>];

type PartState = 'open' | 'held' | 'released' | 'transferred';

export interface OfferSeed {
  /** Hours after the order came in, as are the two of a part: when it was paid and when released. */
  at: number;
  items: [item: string, amount: number][];
  parts: [label: string, amount: number, state?: PartState, paid?: number, released?: number][];
  draft?: true;
}

export interface OrderSeed {
  id: number;
  client: string;
  status: number;
  daysAgo?: number;
  /** For orders of a fixed date. */
  created?: string;
  category: number;
  project: string;
  about: string;
  budget?: number;
  lines: Line[];
  /** How many of the client's last messages the seller hasn't read. */
  unread?: number;
  offers?: OfferSeed[];
  more?: Partial<Order>;
}

export interface Growing {
  data: Data;
  now: Date;
  /** The address of a file of this sandbox. */
  file: (name: string) => string;
}

const NOTHING = null;

function orderOf(seed: OrderSeed, { record }: Account, created: number, file: Growing['file']): Order {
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

function messageOf(id: number, order_id: number, [, kind, text, more]: Line, created_date: string): Message {
  const row = {
    id,
    order_id,
    created_date,
    message: NOTHING,
    chat_img: '',
    call_id: NOTHING,
    notification_id: NOTHING,
  };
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
  if (kind === 'call')
    return { ...row, call_id: id, call_status: text, call_duration: text === 'completed' ? 312 : 0, ...more };
  return { ...row, notification_id: id, notification_type: kind, notification_content: text, ...more };
}

/** Adds an order with its conversation, its offers and what was paid for them. */
export function addOrder(growing: Growing, account: Account, seed: OrderSeed) {
  const { data, now, file } = growing;
  const created = seed.created
    ? new Date(seed.created).getTime()
    : now.getTime() - (seed.daysAgo ?? 0) * 24 * HOUR;
  const at = (hours: number) => stamp(created + hours * HOUR);
  const order = orderOf(seed, account, created, file);
  const lines = [
    ...seed.lines,
    ...(seed.offers ?? []).flatMap((offer, index) => addOffer(growing, account, order, offer, index + 1, at)),
  ];
  lines.sort(([one], [other]) => one - other);

  const messages = lines.map((line) => messageOf(data.nextId(), seed.id, line, at(line[0])));
  const received = messages.filter(({ message_from }) => message_from === 'B');
  for (const message of received.slice(received.length - (seed.unread ?? 0))) message.is_read = 0;
  order.status_updated_on = messages.at(-1)?.created_date ?? order.created_date;
  data.orders.push(order);
  data.messages.push(...messages);
  return order;
}

function addOffer(
  { data }: Growing,
  { record }: Account,
  order: Order,
  seed: OfferSeed,
  offer_count: number,
  at: (hours: number) => string,
): Line[] {
  const draft = seed.draft ? 1 : 0;
  const part = (item: string, amount: number): DocumentPart => ({
    invoice_detail_id: data.nextId(),
    item,
    amount: amount.toFixed(2),
    offer_count,
    detail_offer_date: at(seed.at).slice(0, 10),
    is_make_an_offer: 1,
    draft,
  });
  const offer_deposits = seed.parts.map(([label, amount]) => part(label, amount));
  const first = data.offers.find(({ order_id }) => order_id === order.order_id);
  const key = `${order.order_id}-${offer_count}`;
  data.offers.push({
    id: data.nextId(),
    order_id: order.order_id,
    seller_id: record.seller_id,
    user_id: order.user_id,
    offer_count,
    offer_to: [order.first_name, order.last_name].join(' ').trim(),
    offer_date: at(seed.at),
    currency: record.currency ?? 'AUD',
    seller_commission: order.order_commission ?? 20,
    seller_country: (record.country_name ?? '').toLowerCase(),
    is_seller_gst_register: 0,
    tax: 0,
    tax_type: 'none',
    commission_set_by_admin: 0,
    stripe_version_method: 'v3',
    draft,
    invoice_master_id: first?.invoice_master_id ?? data.nextId(),
    quote_master_id: first?.quote_master_id ?? data.nextId(),
    offer_items: seed.items.map(([item, amount]) => part(item, amount)),
    offer_deposits,
  });
  const notices: Line[] = draft
    ? []
    : [[seed.at, 'offer-in-conversation', `Offer ${key}`, { offer_id: key }]];
  seed.parts.forEach(([item, amount, state = 'open', paid = seed.at, released], index) => {
    if (state === 'open') return;
    const sum = `${record.currency} ${written(amount)}`;
    const throughEscrow = state !== 'transferred';
    data.payments.push({
      id: data.nextId(),
      order_id: order.order_id,
      seller_id: record.seller_id,
      count: offer_count,
      invoice_detail_id: offer_deposits[index].invoice_detail_id,
      item,
      amount,
      currency: record.currency ?? 'AUD',
      is_approved: state === 'held' ? 0 : state === 'released' ? 1 : null,
      is_payout_payment: throughEscrow ? 1 : 0,
      balance_transaction_id: throughEscrow ? `txn_${key}_${index + 1}` : null,
      file_url: '',
      payment_date: at(paid),
      approved_at: released === undefined ? null : at(released),
    });
    const about = { offer_id: key };
    if (throughEscrow) {
      notices.push([
        paid,
        'payment-hold',
        `${order.first_name} paid ${sum} (${item}). Quellary Pay holds it in escrow.`,
        about,
      ]);
    }
    if (released !== undefined || !throughEscrow) {
      notices.push([
        released ?? paid,
        'payment-completed',
        `${order.first_name}'s payment of ${sum} is complete.`,
        about,
      ]);
    }
  });
  return notices;
}
