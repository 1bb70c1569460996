import type { Job, SellerDetails, SubscriptionPackage } from '@/core/records';

import { budgetLimit, limitField, SubscriptionRole } from './tiers';

const { two, payAsYouGo, green } = SubscriptionRole;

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
  const answered = job.orders !== null;
  if (answered || job.status === 'auto-pause' || job.is_referral === 1) return blocked(false);

  const reserved = job.membership_customer_type === 'high';
  if (reserved && (tier === two || tier === payAsYouGo || tier === green)) return blocked(true);
  if (job.purchased === 'true' || (tier !== payAsYouGo && tier !== green)) return blocked(false);

  const limit = budgetLimit(tier, packages, (own) => {
    const field = limitField(job.currency, job.category_id);
    return field in own ? field : limitField('USD', job.category_id);
  });
  const aboveLimit = Number(job.budget) > limit;
  // On pay as you go each job has to be bought.
  return tier === payAsYouGo ? blocked(true, aboveLimit) : blocked(aboveLimit);
}

/** Whether a job that is open to several states is open to this one. */
export function checkIfSellerStateIdPresentInJobId(stateId: number | null | undefined, job: Job) {
  if (job.is_national_job !== 1 || !job.state_id) return false;
  return job.state_id.split(',').includes(String(stateId));
}
