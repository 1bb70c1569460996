import type { Payment, PaymentPart } from '@/core/records';

/** The client paid by card: the marketplace holds the money until the client releases it. */
export const isThroughEscrow = ({ is_payout_payment }: Pick<Payment, 'is_payout_payment'>) =>
  is_payout_payment === 1;

type Part = Pick<PaymentPart, 'is_approved'>;

/** The client has paid this part, and the marketplace holds the money until they release it. */
export const isHeld = ({ is_approved }: Part) => is_approved === 0;

export const isPaid = (part: Part) => isHeld(part) || part.is_approved === 1;
