import { always, amount, date, number, text, type Of } from './fields';

/** How money went from one to another. */
export type Payment = Of<typeof payment>;
export const payment = {
  amount,
  /** Null until it is paid, 0 while the money is held, 1 once it is released; missing when it came outside of escrow. */
  is_approved: number,
  /** 1 when it went through the marketplace's escrow. */
  is_payout_payment: number,
  balance_transaction_id: text,
  file_url: text,
};

/** What the client paid. */
export type BuyerPayment = Of<typeof buyerPayment>;
export const buyerPayment = {
  ...payment,
  /** The part that it pays. */
  item: text,
};

/** What went on to the seller. */
export type PaymentDetail = Of<typeof paymentDetail>;
export const paymentDetail = {
  ...payment,
  payment_date: date,
  stripe_version_method: text,
  qly_commission_amount: amount,
  qly_gst_amount: amount,
};

const payoutAvailability = {
  /** When it was sent, and when the bank should have it; in seconds, as all times of the payment service. */
  created: number,
  arrival_date: number,
  status: text,
  failure_message: text,
  amount,
};

/** The way of a payment from the client to the seller's bank. One that didn't go through escrow has no fields. */
export type PayoutTimeline = Of<typeof payoutTimeline>;
export const payoutTimeline = {
  balance_availability: { created: number, available_on: number },
  invoiceDetail: { hold_at: date, approved_at: date, is_approved: number, description: text },
  payout_availability: payoutAvailability,
};

export type Tip = Of<typeof tip>;
export const tip = {
  currency: text,
  amount,
  /** What the seller gets of it. */
  artist_amount: amount,
};

/** One line in the list of all that clients have paid. */
export type Transaction = Of<typeof transaction>;
export const transaction = {
  id: number,
  order_id: always(number),
  /** The client's full name. */
  buyer_name: text,
  amount,
  currency: text,
  /** 1 when the amount holds GST. */
  is_seller_gst_register: number,
  /** The percentage of that GST. */
  tax: number,
  /** How the payment stands, in one word. */
  type: text,
  payment_date: date,
};
