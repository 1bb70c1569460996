import type { Job, OrderDetails, SellerDetails } from '@/core/records';

import { compareMoney } from './money';

type Seller = SellerDetails | undefined;

/** In the lead's own currency, whichever that is. */
const HIGH_VALUE = 1000;

/**
 * Whether the seller has to leave a card before answering. Ask again whenever the seller or the lead
 * changes: a card on file is the only thing that settles what the lead itself demands.
 */
function needsCard(seller: Seller, { budget, credit_card }: Pick<Job, 'budget' | 'credit_card'>) {
  if (!seller || seller.credit_card_customer_id) return false;
  return credit_card === 1 || (seller.credit_card === 1 && compareMoney(budget, HIGH_VALUE) >= 0);
}

export const jobNeedsCard = (seller: Seller, job: Job | undefined) =>
  job !== undefined && needsCard(seller, job);

/** What counts is the budget of the job behind the order. */
export const orderNeedsCard = (seller: Seller, order: OrderDetails | undefined) =>
  order !== undefined && needsCard(seller, { budget: order.job_budget });
