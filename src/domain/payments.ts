import type { Payment } from '@/core/records';

/** The client paid by card: the marketplace holds the money until the client releases it. */
export const isThroughEscrow = ({ is_payout_payment }: Pick<Payment, 'is_payout_payment'>) =>
  String(is_payout_payment) === '1';
