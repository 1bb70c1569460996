import type { Id } from '@/core/api';
import { textOf } from '@/core/helpers/textOf';
import type {
  Amount,
  Job,
  OrderDetails,
  SellerDetails,
  ServerText,
  SubscriptionPackage,
} from '@/core/records';

import { CategoryId } from './categories';
import { isNothing } from './money';

/** The tiers of membership that decide something by themselves. A seller may also have none. */
export const SubscriptionRole = {
  silver: 1,
  /** No longer sold. */
  two: 2,
  /** The seller buys leads one at a time. */
  payAsYouGo: 3,
  green: 4,
  /** Sees and writes everything. */
  six: 6,
} as const;

type Standing = Pick<SellerDetails, 'subscription_role' | 'super_artist'> | undefined;

/** The server has several ways of saying that there is none. */
export const hasTier = (seller: Standing) => textOf(seller?.subscription_role) !== '';

/** Gold is no tier of its own: the best of the Silver artists are called so. */
export const isTopArtist = (seller: Standing) =>
  seller?.super_artist === 1 && seller.subscription_role === SubscriptionRole.silver;

type LimitField = `${string}_accessibility_range_${'mural' | 'non_mural'}`;

export const limitField = (currency: unknown, categoryId: Job['category_id']): LimitField =>
  `${String(currency)}_accessibility_range_${categoryId === CategoryId.mural ? 'mural' : 'non_mural'}`;

/** The largest budget that a tier's package covers; `chooseField` names the limit that counts. */
export function budgetLimit(
  tier: unknown,
  packages: SubscriptionPackage[],
  chooseField: (own: SubscriptionPackage) => LimitField,
) {
  const own = packages.find((entry) => entry.subscription_role_id === tier);
  if (!own) return 0;
  const field = chooseField(own);
  // Without a limit in the package there is none.
  return field in own ? Number(own[field]) : Infinity;
}

const LIMITED_CURRENCIES = ['AUD', 'CAD', 'EUR', 'GBP', 'SGD', 'NZD'];

export interface Lead {
  type: 'orders' | 'jobs';
  id: Id;
  budget: Amount | undefined;
  currency: ServerText | undefined;
  categoryId: number | null | undefined;
  /** "high" marks clients of great value. */
  customerType: ServerText | undefined;
}

/** What the job behind an order says goes before what the order says. */
export const leadOfOrder = (order: OrderDetails): Lead => ({
  type: 'orders',
  id: order.order_id,
  budget: isNothing(order.job_budget) ? order.budget : order.job_budget,
  currency: order.job_category_id ? order.job_currency : order.currency,
  categoryId: order.job_category_id || order.category_id,
  customerType: order.membership_customer_type,
});

export const leadOfJob = (job: Job): Lead => ({
  type: 'jobs',
  id: job.id,
  budget: job.budget,
  currency: job.currency,
  categoryId: job.category_id,
  customerType: job.membership_customer_type,
});

/** For these tiers nobody can tell without the packages which leads are open to them. */
export const needsPackages = (tier: unknown) =>
  tier === SubscriptionRole.payAsYouGo || tier === SubscriptionRole.green;

/** Whether a tier covers a lead that is held back, so that the seller can do something about it. */
export function isLeadAccessible(tier: unknown, packages: SubscriptionPackage[], lead: Lead) {
  const isLimited =
    tier === SubscriptionRole.payAsYouGo || (tier === SubscriptionRole.green && lead.type === 'jobs');
  if (!isLimited) return true;
  const currency = LIMITED_CURRENCIES.includes(lead.currency ?? '') ? lead.currency : 'USD';
  const limit = budgetLimit(tier, packages, () => limitField(currency, lead.categoryId));
  return lead.customerType !== 'high' && !(Number(lead.budget) > limit);
}
