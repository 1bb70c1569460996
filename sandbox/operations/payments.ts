/*
 * Shows what was paid, held and passed on for a seller's orders, and records requests to the
 * client to pay or to release. The exported helpers shape payment rows for a document, while the
 * handlers read the payments, offers and invoices in data. The field is_approved runs through it
 * all: 0 is on hold, 1 is released, and null is a payment outside that process. Requests go
 * through ask, which checks the owner of the order before it stores anything.
 */
import { DAY } from '../clock';
import type { DocumentRow, Invoice, Offer, totals } from '../data/documents';
import type { Payment, PaymentRequest } from '../data/payments';
import { cents, decimal, sum } from '../money';

import { no, ok, type Call, type Handlers } from './call';
import { ownOrder } from './orders';

/** Parts that were paid through escrow tell how; a bank transfer leaves them open. */
export const paidParts = (parts: DocumentRow[], payments: Payment[]) =>
  parts.map((part) => {
    // The first payment with a set is_approved wins. One with null is skipped here, so its part
    // gets none of the payout fields.
    const payment = payments.find(
      ({ invoice_detail_id, is_approved }) =>
        invoice_detail_id === part.invoice_detail_id && is_approved !== null,
    );
    if (!payment) return { ...part, is_approved: null };
    const { is_approved, is_payout_payment, balance_transaction_id, file_url } = payment;
    return { ...part, is_approved, is_payout_payment, balance_transaction_id, file_url };
  });

/**
 * Spread into a row, this leaves the key out altogether for null, while 0 and 1 are kept.
 */
const approval = ({ is_approved }: Payment) => (is_approved === null ? {} : { is_approved });

export const clientPayments = (payments: Payment[]) =>
  payments.length
    ? JSON.stringify(
        payments.map((payment) => ({
          amount: payment.amount,
          item: payment.item,
          ...approval(payment),
          is_payout_payment: payment.is_payout_payment,
          balance_transaction_id: payment.balance_transaction_id,
          file_url: payment.file_url,
        })),
      )
    : null;

/**
 * What went on to the artist: the released payments, each less its share of the marketplace's part. Shares are
 * counted from the first payment on, so that all together they make what the offer promised, to the cent.
 */
export function payouts(
  payments: Payment[],
  { tax, stripe_version_method }: Offer | Invoice,
  { total, artist_total }: ReturnType<typeof totals>,
) {
  // Without a total there is nothing to share out, and shareOf would divide by zero.
  if (!total) return null;
  // Rounds the artist's share of a running sum, not of one payment. With three payments of 10, a
  // total of 30 and an artist_total of 25, rounding to the nearest cent gives 8.33, 16.67 and
  // 25.00, so the single shares are 8.33, 8.34 and 8.33. Rounded one by one they would make only
  // 24.99.
  const shareOf = (paid: Payment[]) =>
    cents(
      sum(paid.map(({ amount }) => amount))
        .times(artist_total)
        .div(total),
    );
  const sent = payments.flatMap((payment, index) => {
    // A held payment is not listed, but it still counts in the slices below, so the shares of
    // later payments stay the same once it is released.
    if (payment.is_approved === 0) return [];
    const share = decimal(shareOf(payments.slice(0, index + 1))).minus(shareOf(payments.slice(0, index)));
    const cut = decimal(payment.amount).minus(share);
    // The cut contains tax, so dividing by one plus the rate gives the part before tax: a cut of
    // 11 at 10 percent is 10 commission and 1 tax. The tax is taken as the remainder, so the two
    // add up to the cut.
    const commission = cents(cut.div(decimal(tax).div(100).plus(1)));
    return {
      amount: cents(share),
      ...approval(payment),
      is_payout_payment: payment.is_payout_payment,
      balance_transaction_id: payment.balance_transaction_id,
      payment_date: payment.approved_at ?? payment.payment_date,
      file_url: payment.file_url,
      stripe_version_method,
      qly_commission_amount: commission,
      qly_gst_amount: cents(cut.minus(commission)),
    };
  });
  // If every payment is on hold, the answer is null, as it is without a total.
  return sent.length ? JSON.stringify(sent) : null;
}

/**
 * Dates count in milliseconds, the timeline in whole seconds.
 */
const seconds = (date: number) => Math.floor(date / 1000);

/** The way of a payment to the artist's bank: two days after its release it is sent, three later it arrives. */
function timeline({ data, now, params }: Call) {
  const payment = data.payments.find(({ balance_transaction_id }) => balance_transaction_id === params[0]);
  if (!payment) return ok();
  const paid = new Date(payment.payment_date).getTime();
  // This stays undefined until the payment is released, which keeps the payout block out of the
  // answer.
  const sent = payment.approved_at ? new Date(payment.approved_at).getTime() + 2 * DAY : undefined;
  // A payment released on day 1 is sent on day 3 and due on day 6, and the payout block appears
  // only once the sending time has passed. The amount goes out in hundredths and is rounded, since
  // 19.99 * 100 falls just short of 1999 in floating point.
  return ok({
    balance_availability: { created: seconds(paid), available_on: seconds(paid + 7 * DAY) },
    invoiceDetail: {
      hold_at: payment.payment_date,
      approved_at: payment.approved_at,
      is_approved: payment.is_approved,
      description: payment.item,
    },
    ...(sent && sent < now.getTime()
      ? {
          payout_availability: {
            created: seconds(sent),
            arrival_date: seconds(sent + 3 * DAY),
            status: 'paid',
            failure_message: null,
            amount: Math.round(payment.amount * 100),
          },
        }
      : {}),
  });
}

function transactions({ data, seller, body }: Call) {
  // Both bounds are optional and inclusive. Cutting the date to its first ten characters lets a
  // payment made late on the end day still count.
  const within = ({ payment_date }: Payment) =>
    (!body.start_payment_date || payment_date.slice(0, 10) >= body.start_payment_date) &&
    (!body.end_payment_date || payment_date.slice(0, 10) <= body.end_payment_date);
  // The filter makes a new array, so sorting does not disturb the order of data.payments.
  return data.payments
    .filter((payment) => payment.seller_id === seller.record.seller_id && within(payment))
    .sort((one, other) => (one.payment_date < other.payment_date ? 1 : -1))
    .map((payment) => {
      const order = data.orders.find(({ order_id }) => order_id === payment.order_id);
      // Offers are searched before invoices, and the first one found for the order gives the tax;
      // with neither, tax and registration are 0.
      const of = [...data.offers, ...data.invoices].find(({ order_id }) => order_id === payment.order_id);
      return {
        id: payment.id,
        order_id: payment.order_id,
        buyer_name: [order?.first_name, order?.last_name].filter(Boolean).join(' '),
        amount: payment.amount,
        currency: payment.currency,
        is_seller_gst_register: of?.is_seller_gst_register ?? 0,
        tax: of?.tax ?? 0,
        type: payment.is_approved === 0 ? 'hold' : payment.is_approved === 1 ? 'released' : 'paid',
        payment_date: payment.payment_date,
      };
    });
}

/**
 * The text "12,15" becomes [12, 15]. Zeros and pieces that are no number are dropped, so a missing
 * list ends up empty.
 */
const idsIn = (list: unknown) => String(list).split(',').map(Number).filter(Boolean);

/** Lets the client know, who sees it on the page of the order. */
function ask(call: Call, orderId: number, request: Omit<PaymentRequest, 'id' | 'order_id'>) {
  // ownOrder throws for an order of another seller, so nothing is stored in that case.
  const { order_id } = ownOrder(call, orderId);
  call.data.paymentRequests.push({ id: call.data.nextId(), order_id, ...request });
}

export const paymentOperations: Handlers = {
  getTransactions: (call) => ok(transactions(call)),
  paymentTimelineV2: timeline,
  requestPayment: (call) => {
    const ids = idsIn(call.body.invoice_details_ids);
    // Only payments still on hold can be released; ids of other payments are ignored, and if none
    // is left the request is declined.
    const held = call.data.payments.filter(
      ({ invoice_detail_id, is_approved }) => is_approved === 0 && ids.includes(invoice_detail_id!),
    );
    if (!held.length) return no('There is no payment to release');
    // Each held payment gets a request of its own, as the payments may belong to different orders.
    for (const { order_id, count, invoice_detail_id } of held)
      ask(call, order_id, { count, wish: 'release', parts: [invoice_detail_id!] });
    return ok();
  },
  requestPaymentBalance: (call) => {
    const { invoice_master_id, invoice_count, invoice_details_ids } = call.body;
    // An offer must match by both id and count, an invoice by id alone. If both match, the offer
    // is taken.
    const [document] = [
      ...call.data.offers.filter(
        (offer) =>
          offer.invoice_master_id === invoice_master_id && offer.offer_count === Number(invoice_count),
      ),
      ...call.data.invoices.filter(({ id }) => id === invoice_master_id),
    ];
    const parts = idsIn(invoice_details_ids);
    if (!document || !parts.length) return no('There is no payment to ask for');
    ask(call, document.order_id, { count: Number(invoice_count), wish: 'pay', parts });
    return ok();
  },
  requestBankTransferPayment: (call) => {
    const { order_id, invoice_count } = call.body;
    const { offers, payments } = call.data;
    // Asks for the deposits of this offer that have no payment at all; even one on hold takes its
    // deposit off the list.
    const open = offers
      .filter((offer) => offer.order_id === Number(order_id) && offer.offer_count === Number(invoice_count))
      .flatMap(({ offer_deposits }) => offer_deposits.map(({ invoice_detail_id }) => invoice_detail_id!))
      .filter((id) => !payments.some(({ invoice_detail_id }) => invoice_detail_id === id));
    ask(call, Number(order_id), { count: Number(invoice_count), wish: 'pay', parts: open });
    return ok();
  },
  getTipDetails: (call) => {
    const { order_id } = ownOrder(call, call.params[0]);
    return ok(call.data.tips.filter((tip) => tip.order_id === order_id));
  },
};
