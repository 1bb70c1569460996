import type { Job, OrderDetails, SellerDetails } from '@/core/records';
import { clientName } from '@/domain/clientName';
import { jobState } from '@/domain/jobFacts';
import { isSoldArtwork, masked } from '@/domain/orderFacts';
import { plainText } from '@/domain/project';
import { SubscriptionRole } from '@/domain/tiers';

type Seller = SellerDetails | undefined;

const { payAsYouGo } = SubscriptionRole;
const STANDARD_COMMISSION = 20;

/** How many artists the client looks at, and when the client last hired one. Each comes with its explanation. */
export function clientInterest(order: OrderDetails, seller: Seller, blocked: boolean) {
  if (seller?.subscription_role === payAsYouGo || blocked || isSoldArtwork(order)) return [];
  const count = order.user_count_order || 1;
  const days = order.user_latest_payment_date_difference ?? 0;
  const lines = [
    {
      text: count === 1 ? '1 artist in the mix' : `  ${count} artists in the mix`,
      meaning: `The number of ${count} artists the customer has invited or the number of ${count} artists who have applied to this job.`,
    },
  ];
  if (days > 0) {
    lines.push({
      text: `Hired an artist ${days} days ago`,
      meaning: `The customer ${(order.first_name ?? '').trim()} hired an artist ${days} days ago.`,
    });
  }
  return lines;
}

/** The commission agreed for this client, when it is below that of all others. */
export function reducedCommission(commission: number | null | undefined, seller: Seller) {
  const reduced = typeof commission === 'number' && commission < STANDARD_COMMISSION;
  return reduced && seller?.subscription_role !== payAsYouGo ? commission! : null;
}

export function enquiryTitle({ project_type }: Partial<OrderDetails>, blocked: boolean) {
  if (!project_type) return 'Other';
  return blocked ? masked(project_type) : plainText(project_type.replaceAll('_', ' '));
}

/** The width and the height that the client has in mind, when both are known. */
export function surfaceOf({ surface_in_mind }: Partial<OrderDetails>) {
  if (!surface_in_mind || surface_in_mind === 'no') return undefined;
  const [width, height = ''] = surface_in_mind.split('x').map((side) => side.trim());
  return width && height ? { width, height } : undefined;
}

export function clientDetails({ user_as, company_type }: Partial<OrderDetails>) {
  if (!user_as) return '';
  return `${user_as} ${company_type ? ` (${company_type})` : ''}`;
}

export function postedBy({ first_name, last_name, user_as, company_type }: Job) {
  const company = company_type ? ` | ${company_type}` : '';
  return `${clientName(first_name, last_name)} |  (${user_as ?? ''} ${company})`;
}

/** Whoever talks to the client already needn't know that the job takes no more answers. */
const statusNames = { open: 'Open', paused: 'Open', closed: 'Closed', hired: 'Hired' } as const;

export const jobStatus = (status: Job['status']) => statusNames[jobState(status)];

/** The descriptions of sold artworks mark what matters in them. */
export const boldParts = (text: string) =>
  text.split(/<b>((?:(?!<b>).)*?)<\/b>/s).map((part, index) => ({ text: part, bold: index % 2 === 1 }));
