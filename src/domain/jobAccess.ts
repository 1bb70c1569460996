import type { Job, SellerDetails, SubscriptionPackage } from '@/core/records';

import { budgetLimit, limitField } from './tiers';

const blocked = (subscriptionBlock: boolean, subscriptionBlockBlur = subscriptionBlock) => ({
  subscriptionBlock,
  subscriptionBlockBlur,
});

/** Whether an open job lies outside the seller's membership, and whether its screen is blurred as well. */
export function checkJobMembershipBlockStatus(
  [seller]: SellerDetails[],
  packages: SubscriptionPackage[],
  job: Job,
) {
  const tier = seller?.subscription_role;
  const answered = job.orders !== '' && job.orders !== null;
  if (answered || job.status === 'auto-pause' || job.is_referral === 1) return blocked(false);

  const reserved = job.membership_customer_type === 'high';
  if (reserved && (tier === 2 || tier === 3 || tier === 4)) return blocked(true);
  if (job.purchased === 'true' || (tier !== 3 && tier !== 4)) return blocked(false);

  const limit = budgetLimit(tier, packages, (own) => {
    const field = limitField(job.currency, job.category_id);
    return field in own ? field : limitField('USD', job.category_id);
  });
  const aboveLimit = Number(job.budget) > limit;
  // On pay as you go each job has to be bought.
  return tier === 3 ? blocked(true, aboveLimit) : blocked(aboveLimit);
}

/** Whether a job that is open to several states is open to this one. */
export function checkIfSellerStateIdPresentInJobId(stateId: number | string | null | undefined, job: Job) {
  if (job.is_national_job !== 1 || !job.state_id) return false;
  return String(job.state_id).split(',').includes(String(stateId));
}
