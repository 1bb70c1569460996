import { stamp } from '../clock';
import type { Data } from '../data';
import { totals, type DocumentRow, type Offer } from '../data/documents';
import type { Order } from '../data/orders/order';

import { no, ok, type Call, type Handlers } from './call';
import { ownOrder } from './orders';
import { clientPayments, paidParts, payouts } from './payments';

const offersOf = ({ offers }: Data, orderId: number) => offers.filter(({ order_id }) => order_id === orderId);

/** What the seller typed keeps its number; what is new gets one; what was removed goes. */
export function savedParts(data: Data, parts: DocumentRow[], common: object): DocumentRow[] {
  return parts
    .filter(({ is_deleted }) => !is_deleted)
    .map((part) => ({ ...part, ...common, invoice_detail_id: part.invoice_detail_id || data.nextId() }));
}

export const gstAnswer = (answer: unknown) => (answer === 'yes' || answer === 1 ? 1 : 0);

function listed(call: Call, offer: Offer) {
  const payments = call.data.payments.filter(
    ({ order_id, count }) => order_id === offer.order_id && count === offer.offer_count,
  );
  const figures = totals(offer, offer.offer_items);
  const paper = `${call.origin}/files/offers`;
  const key = `${offer.order_id}-${offer.offer_count}`;
  return {
    ...offer,
    ...figures,
    offer_number: offer.order_id,
    commission: offer.seller_commission,
    hold_full_payment: 0,
    offer_deposits: paidParts(offer.offer_deposits, payments),
    buyer_payment_list: clientPayments(payments),
    payment_detail: null,
    payment_detail_new: payouts(payments, offer, figures),
    invoice_url: `${paper}/invoice_${key}.pdf`,
    quote_url: `${paper}/quote_${key}.pdf`,
  };
}

function list(call: Call) {
  const offers = offersOf(call.data, ownOrder(call, call.params[0]).order_id);
  return ok(offers.length ? offers.map((offer) => listed(call, offer)) : '');
}

/** Tells the client, as far as the conversation shows it. */
function announce({ data, now }: Call, { order_id, offer_count }: Offer) {
  data.messages.push({
    id: data.nextId(),
    order_id,
    message: null,
    chat_img: '',
    created_date: stamp(now),
    call_id: null,
    notification_id: data.nextId(),
    notification_type: 'offer-in-conversation',
    notification_content: `Offer ${order_id}-${offer_count}`,
    offer_id: `${order_id}-${offer_count}`,
  });
}

function write(call: Call, offer: Offer) {
  const { data, body } = call;
  const draft = body.draft ? 1 : 0;
  const common = { offer_count: offer.offer_count, draft, is_make_an_offer: 1 };
  Object.assign(offer, {
    offer_to: body.offer_to,
    currency: body.currency,
    tax: Number(body.tax),
    tax_type: body.tax_type,
    seller_commission: body.seller_commission ?? offer.seller_commission,
    is_seller_gst_register: gstAnswer(body.is_seller_gst_register),
    draft,
    offer_items: savedParts(data, body.offer_items, common),
    offer_deposits: savedParts(data, body.offer_deposits, common),
  });
  if (!draft) announce(call, offer);
}

function make(call: Call) {
  const { data, body, now } = call;
  const order: Order = ownOrder(call, body.order_id);
  const earlier = offersOf(data, order.order_id);
  const offer: Offer = {
    id: data.nextId(),
    order_id: order.order_id,
    seller_id: order.seller_id,
    user_id: order.user_id,
    offer_count: Math.max(0, ...earlier.map(({ offer_count }) => offer_count)) + 1,
    offer_to: '',
    offer_date: body.offer_date ?? stamp(now),
    currency: '',
    seller_commission: order.order_commission ?? 20,
    seller_country: body.seller_country,
    is_seller_gst_register: 0,
    tax: 0,
    tax_type: 'none',
    commission_set_by_admin: order.commission_set_by_admin ?? 0,
    stripe_version_method: 'v3',
    draft: 1,
    invoice_master_id: earlier[0]?.invoice_master_id ?? data.nextId(),
    quote_master_id: earlier[0]?.quote_master_id ?? data.nextId(),
    offer_items: [],
    offer_deposits: [],
  };
  write(call, offer);
  data.offers.push(offer);
  return ok();
}

const named = ({ data, body }: Call, masterId: unknown, count: unknown) =>
  data.offers.find(
    ({ invoice_master_id, offer_count }) =>
      invoice_master_id === Number(masterId) && offer_count === Number(count),
  );

/** Rows that aren't mentioned stay as they are. */
const andOthers = (rows: DocumentRow[], known: DocumentRow[]) => [
  ...rows,
  ...known.filter(({ invoice_detail_id: id }) => !rows.some((row) => row.invoice_detail_id === id)),
];

function edit(call: Call, isWhole: boolean) {
  const { body } = call;
  ownOrder(call, body.order_id);
  const offer = named(
    call,
    body.invoice_master_id,
    [...body.offer_items, ...body.offer_deposits][0]?.offer_count,
  );
  if (!offer) return no('This offer no longer exists');
  if (!isWhole) {
    body.offer_items = andOthers(body.offer_items, offer.offer_items);
    body.offer_deposits = andOthers(body.offer_deposits, offer.offer_deposits);
  }
  write(call, offer);
  return ok();
}

function remove(call: Call) {
  const { data, body } = call;
  const offer = named(call, body.invoice_master_id, body.offer_count);
  if (!offer) return no('This offer no longer exists');
  ownOrder(call, offer.order_id);
  if (
    data.payments.some(({ order_id, count }) => order_id === offer.order_id && count === offer.offer_count)
  ) {
    return no('An offer that has been paid for cannot be deleted');
  }
  data.offers = data.offers.filter((each) => each !== offer);
  return ok();
}

export const offerOperations: Handlers = {
  getOffersListV2: list,
  getOffersListV3: list,
  makeAnOffer: make,
  makeAnOfferV2: make,
  makeMultipleOffers: make,
  editOffer: (call) => edit(call, true),
  editOfferV2: (call) => edit(call, false),
  deleteOffer: remove,
  deleteOfferV2: remove,
  saveAndSubmitOffer: (call) => {
    const { invoice_master_id, offer_no, order_id } = call.body;
    ownOrder(call, order_id);
    const offer = named(call, invoice_master_id, offer_no);
    if (!offer) return no('This offer no longer exists');
    offer.draft = 0;
    for (const part of [...offer.offer_items, ...offer.offer_deposits]) part.draft = 0;
    announce(call, offer);
    return ok();
  },
  updateOfferName: (call) => {
    const { master_invoice_id, offer_count, offer_to, order_id } = call.body;
    ownOrder(call, order_id);
    const offer = named(call, master_invoice_id, offer_count);
    if (!offer) return no('This offer no longer exists');
    offer.offer_to = offer_to;
    return ok();
  },
};
