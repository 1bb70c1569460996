import { DAY, stamp } from '../clock';
import type { DocumentRow, Invoice, Offer, totals } from '../data/documents';
import type { Payment } from '../data/payments';
import { cents, decimal } from '../money';

import { no, ok, type Call, type Handlers } from './call';
import { ownOrder } from './orders';

/** Parts that were paid through escrow tell how; a bank transfer leaves them open. */
export const paidParts = (parts: DocumentRow[], payments: Payment[]) =>
  parts.map((part) => {
    const payment = payments.find(
      ({ invoice_detail_id, is_approved }) =>
        invoice_detail_id === part.invoice_detail_id && is_approved !== null,
    );
    if (!payment) return { ...part, is_approved: null };
    const { is_approved, is_payout_payment, balance_transaction_id, file_url } = payment;
    return { ...part, is_approved, is_payout_payment, balance_transaction_id, file_url };
  });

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

/** What went on to the artist: the released payments, each less its share of the commission. */
export function payouts(
  payments: Payment[],
  { seller_commission, stripe_version_method }: Offer | Invoice,
  { total, artist_total }: ReturnType<typeof totals>,
) {
  const sent = payments.filter(({ is_approved }) => is_approved !== 0);
  if (!sent.length || !total) return null;
  return JSON.stringify(
    sent.map((payment) => {
      const amount = cents(decimal(payment.amount).times(artist_total).div(total));
      const cut = decimal(payment.amount).minus(amount);
      const commission = cents(decimal(payment.amount).times(decimal(seller_commission)).div(100));
      return {
        amount,
        ...approval(payment),
        is_payout_payment: payment.is_payout_payment,
        balance_transaction_id: payment.balance_transaction_id,
        payment_date: payment.approved_at ?? payment.payment_date,
        file_url: payment.file_url,
        stripe_version_method,
        qly_commission_amount: Math.min(commission, cents(cut)),
        qly_gst_amount: cents(cut.minus(Math.min(commission, cents(cut)))),
      };
    }),
  );
}

const seconds = (date: number) => Math.floor(date / 1000);

/** The way of a payment to the artist's bank: two days after its release it is sent, three later it arrives. */
function timeline({ data, now, params }: Call) {
  const payment = data.payments.find(({ balance_transaction_id }) => balance_transaction_id === params[0]);
  if (!payment) return ok();
  const paid = new Date(payment.payment_date).getTime();
  const sent = payment.approved_at ? new Date(payment.approved_at).getTime() + 2 * DAY : undefined;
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
  const within = ({ payment_date }: Payment) =>
    (!body.start_payment_date || payment_date.slice(0, 10) >= body.start_payment_date) &&
    (!body.end_payment_date || payment_date.slice(0, 10) <= body.end_payment_date);
  return data.payments
    .filter((payment) => payment.seller_id === seller.record.seller_id && within(payment))
    .sort((one, other) => (one.payment_date < other.payment_date ? 1 : -1))
    .map((payment) => {
      const order = data.orders.find(({ order_id }) => order_id === payment.order_id);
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

export const paymentOperations: Handlers = {
  getTransactions: (call) => ok(transactions(call)),
  paymentTimelineV2: timeline,
  requestPayment: (call) => {
    const ids = String(call.body.invoice_details_ids).split(',').map(Number);
    const held = call.data.payments.filter(
      ({ invoice_detail_id, is_approved }) => is_approved === 0 && ids.includes(invoice_detail_id!),
    );
    if (!held.length) return no('There is no payment to release');
    for (const payment of held) {
      ownOrder(call, payment.order_id);
      payment.release_requested_at = stamp(call.now);
    }
    return ok();
  },
  requestPaymentBalance: ({ body }) =>
    body.invoice_details_ids ? ok() : no('There is no payment to ask for'),
  requestBankTransferPayment: (call) => {
    ownOrder(call, call.body.order_id);
    return ok();
  },
  getTipDetails: (call) => {
    const { order_id } = ownOrder(call, call.params[0]);
    return ok(call.data.tips.filter((tip) => tip.order_id === order_id));
  },
};
