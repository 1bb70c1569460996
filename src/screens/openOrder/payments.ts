import type { ChatMessage, InvoiceRecord, Offer, PaymentPart } from '@/core/records';
import { compareMoney } from '@/domain/money';
import { clientBalance, isHeld, isThroughEscrow, paymentsOf, unpaidParts } from '@/domain/payments';

/** The client began to pay and hasn't finished. */
export const isPartlyPaid = (offer: Offer) => paymentsOf(offer).length > 0 && clientBalance(offer).gt(0);

export interface PaymentRequest {
  kind: 'release' | 'stripe' | 'bank-transfer';
  /** On older orders the invoice. */
  offer: Offer | InvoiceRecord;
  /** The unpaid parts of a "stripe" request. */
  paymentPending: PaymentPart[];
}

/** The request for money that the client has paid and the marketplace still holds. */
export function releaseRequest(offer: Offer): PaymentRequest | undefined {
  const mayBeReleased = paymentsOf(offer).length > 0 && offer.offer_deposits?.some(isHeld);
  return mayBeReleased ? { kind: 'release', offer, paymentPending: [] } : undefined;
}

/** The request for the rest of an offer, on the way by which the client has begun to pay. */
export function balanceRequest(offer: Offer): PaymentRequest | undefined {
  const balance = clientBalance(offer);
  if (!balance.gt(0)) return undefined;
  const paymentPending = unpaidParts(offer.offer_deposits, balance);
  const throughEscrow = paymentsOf(offer).some(isThroughEscrow);
  if (throughEscrow && paymentPending.length) return { kind: 'stripe', offer, paymentPending };
  return compareMoney(balance, offer.total) === 0
    ? undefined
    : { kind: 'bank-transfer', offer, paymentPending: [] };
}

/** Notices of payments name an offer by its number and its count. */
function offerOf({ offer_id }: ChatMessage, offers: Offer[]) {
  const [, count] = /^[^-]*-(.+)$/.exec(offer_id ?? '') ?? [];
  return count ? offers.find(({ offer_count }) => String(offer_count) === count) : undefined;
}

/** What the seller may ask for about the payment that a notice tells of. */
export function requestFor(notice: ChatMessage, offers: Offer[]) {
  const offer = offerOf(notice, offers);
  if (!offer) return undefined;
  if (notice.notification_type === 'payment-hold') return releaseRequest(offer);
  return notice.notification_type === 'payment-completed' ? balanceRequest(offer) : undefined;
}
