import { dayjs, serverDate } from '@/core/dates';
import { convertCurrency } from '@/core/helpers';
import type { OrderDetails, SellerDetails } from '@/core/records';

import { isNothing, money } from './money';
import { isSoldArtwork, usesOffers } from './orderFacts';
import { SubscriptionRole } from './tiers';

type Seller = SellerDetails | undefined;

interface Circumstances {
  /** The client has paid for something. */
  paid: boolean;
  /** The sample order of the product tour. */
  dummyOrder?: boolean;
}

/** Whether an order lies outside the seller's membership: it can't be answered, and its texts are masked. */
export function isOutsideMembership(
  seller: Seller,
  order: OrderDetails | undefined,
  { paid, dummyOrder }: Circumstances,
) {
  if (!order || !usesOffers(order.created_date)) return false;
  if (order.purchased === 'true' || order.is_accessible === 1 || isSoldArtwork(order)) return false;
  if (paid || dummyOrder) return false;
  const tier = seller?.subscription_role;
  if (tier === SubscriptionRole.payAsYouGo) return true;
  const isReserved = order.membership_customer_type === 'high';
  return isReserved && (tier === SubscriptionRole.two || tier === SubscriptionRole.green);
}

const HIGH_BUDGET = 3000;
const AGREEMENT_SINCE = dayjs('2024-01-01T00:00:00Z');

export const hasSignedAgreement = (seller: Seller) => seller?.new_platform_agreement === 1;

/**
 * Whether the seller has to sign the agreement on orders with a high budget before working on this one. Fails while
 * nobody can tell what the budget is worth.
 */
export async function mustSignAgreement(seller: Seller, order: OrderDetails | undefined) {
  if (!order || !seller || seller.subscription_role !== SubscriptionRole.green) return false;
  if (hasSignedAgreement(seller) || order.is_wc_order === 1) return false;
  if (!serverDate(seller.activate_date)?.isAfter(AGREEMENT_SINCE)) return false;
  const { job_budget: budget, job_currency: currency } = order;
  if (isNothing(budget)) return false;
  return (await convertCurrency(Number(money(budget)), currency, 'AUD')) >= HIGH_BUDGET;
}
