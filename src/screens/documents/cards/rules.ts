import type { BuyerPayment, DocumentPayments, PaymentDetail, PaymentPart } from '@/core/records';
import { isPaid, isThroughEscrow } from '@/domain/payments';
import { paymentsOf, payoutsOf } from '@/screens/openOrder';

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
