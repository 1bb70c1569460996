import {
  buyerPayment,
  paymentDetail,
  readJson,
  type BuyerPayment,
  type DocumentPayments,
  type Offer,
  type Payment,
  type PaymentDetail,
  type PaymentPart,
} from '@/core/records';

import { money, toCents, total, type Money } from './money';

/** The client paid by card: the marketplace holds the money until the client releases it. */
export const isThroughEscrow = ({ is_payout_payment }: Pick<Payment, 'is_payout_payment'>) =>
  is_payout_payment === 1;

type Part = Pick<PaymentPart, 'is_approved'>;

/** The client has paid this part, and the marketplace holds the money until they release it. */
export const isHeld = ({ is_approved }: Part) => is_approved === 0;

export const isPaid = (part: Part) => isHeld(part) || part.is_approved === 1;

/**
 * The parts that the client can be asked to pay one by one. A transfer leaves its part unmarked, so they are told only
 * where together they are what is left to pay, but for a cent of rounding.
 */
export function unpaidParts(parts: PaymentPart[] | null | undefined, balance: Money) {
  const unpaid = (parts ?? []).filter((part) => !isPaid(part));
  const sum = total(unpaid.map(({ amount }) => amount));
  return toCents(sum.minus(balance)).abs().lte('0.01') ? unpaid : [];
}

const listOf = (document: DocumentPayments) => readJson([buyerPayment], document.buyer_payment_list);

/** What the client has paid for an offer or an invoice. */
export const paymentsOf = (document: DocumentPayments) => listOf(document) ?? [];

/** What has gone on to the seller, or will. */
export const payoutsOf = ({
  payment_detail_new,
  payment_detail,
}: Pick<Offer, 'payment_detail_new' | 'payment_detail'>) =>
  readJson([paymentDetail], payment_detail_new ?? payment_detail) ?? [];

/** Those for which the client has paid something. */
export const paidDocuments = <Document extends DocumentPayments>(documents: Document[]) =>
  documents.filter((document) => listOf(document) !== undefined);

/** What the client has left to pay; a cent more or less comes from rounding. */
export function clientBalance(offer: Offer) {
  const balance = toCents(money(offer.total).minus(total(paymentsOf(offer).map(({ amount }) => amount))));
  return balance.abs().lte('0.01') ? money(0) : balance;
}

/**
 * What the client has paid. Money in escrow is told by the parts of the document, which know whether it is held;
 * what came on other ways only by itself.
 */
export function clientRows(
  document: DocumentPayments,
  parts: PaymentPart[] | null | undefined,
): (PaymentPart | BuyerPayment)[] {
  const payments = paymentsOf(document);
  const others = payments.filter((payment) => !isThroughEscrow(payment));
  const through = payments.length > others.length ? (parts ?? []) : [];
  return [...through.filter(isPaid), ...others.filter(({ is_approved }) => is_approved !== null)];
}

/** What has gone on to the seller. */
export const payoutRows = (document: DocumentPayments): PaymentDetail[] =>
  payoutsOf(document).filter(({ is_approved }) => is_approved !== 0 && is_approved !== null);
