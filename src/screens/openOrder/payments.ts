import type { BuyerPayment, ChatMessage, Offer, PaymentPart } from '@/core/records';
import { compareMoney, money, toCents, total } from '@/domain/money';

function listOf(offer: Offer): BuyerPayment[] | null {
  try {
    const list = JSON.parse(offer.buyer_payment_list || 'null');
    return Array.isArray(list) ? list : null;
  } catch {
    return null;
  }
}

const paymentsOf = (offer: Offer) => listOf(offer) ?? [];

/** The offers for which the client has paid something. */
export const paidOffers = (offers: Offer[]) => offers.filter((offer) => listOf(offer) !== null);

/** What is left to pay; a cent more or less comes from rounding. */
function balanceOf(offer: Offer) {
  const balance = toCents(money(offer.total).minus(total(paymentsOf(offer).map(({ amount }) => amount))));
  return balance.abs().lte('0.01') ? money(0) : balance;
}

/** The client began to pay and hasn't finished. */
export const isPartlyPaid = (offer: Offer) => paymentsOf(offer).length > 0 && balanceOf(offer).gt(0);

/** Notices of payments name an offer by its number and its count. */
function offerOf({ offer_id }: ChatMessage, offers: Offer[]) {
  const [, count] = /^[^-]*-(.+)$/.exec(offer_id ?? '') ?? [];
  return count ? offers.find(({ offer_count }) => String(offer_count) === count) : undefined;
}

export interface PaymentRequest {
  kind: 'release' | 'stripe' | 'bank-transfer';
  offer: Offer;
  /** The unpaid parts of a "stripe" request. */
  paymentPending: PaymentPart[];
}

/** What the seller may ask for about the payment that a notice tells of. */
export function requestFor(notice: ChatMessage, offers: Offer[]): PaymentRequest | undefined {
  const offer = offerOf(notice, offers);
  if (!offer) return undefined;
  const payments = paymentsOf(offer);
  const parts = offer.offer_deposits ?? [];

  if (notice.notification_type === 'payment-hold') {
    const isHeld = payments.length > 0 && parts.some(({ is_approved }) => is_approved === 0);
    return isHeld ? { kind: 'release', offer, paymentPending: [] } : undefined;
  }
  if (notice.notification_type !== 'payment-completed') return undefined;

  const balance = balanceOf(offer);
  if (!balance.gt(0)) return undefined;
  const paymentPending = parts.filter(({ is_approved }) => is_approved === null);
  const throughEscrow = payments.some(({ is_payout_payment }) => String(is_payout_payment) === '1');
  if (throughEscrow && paymentPending.length) return { kind: 'stripe', offer, paymentPending };
  return compareMoney(balance, offer.total) === 0
    ? undefined
    : { kind: 'bank-transfer', offer, paymentPending: [] };
}
