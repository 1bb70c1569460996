import type { Job, OrderDetails, SellerDetails } from '@/core/records';

import { compareMoney } from './money';

type Seller = SellerDetails | undefined;

/** In the lead's own currency, whichever that is. */
const HIGH_VALUE = 1000;

/**
 * Whether the seller has to leave a card before answering. Ask again whenever the seller or the lead
 * changes. Sellers whose own terms demand a card need it for leads of high value only, whatever the lead says.
 */
function needsCard(seller: Seller, { budget, credit_card }: Pick<Job, 'budget' | 'credit_card'>) {
  if (!seller || seller.credit_card_customer_id) return false;
  return seller.credit_card === 1 ? compareMoney(budget, HIGH_VALUE) >= 0 : credit_card === 1;
}

export const jobNeedsCard = (seller: Seller, job: Job | undefined) =>
  job !== undefined && needsCard(seller, job);

/** What counts is the budget of the job behind the order. */
export const orderNeedsCard = (seller: Seller, order: OrderDetails | undefined) =>
  order !== undefined && needsCard(seller, { budget: order.job_budget });
