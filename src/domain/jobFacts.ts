import type { Job, JobListType, SellerDetails, SubscriptionPackage } from '@/core/records';

import { clientName } from './clientName';
import { checkIfSellerStateIdPresentInJobId, checkJobMembershipBlockStatus } from './jobAccess';
import { isPresent } from './orderFacts';
import { plainText } from './project/plainText';
import { SubscriptionRole } from './tiers';

type Seller = SellerDetails | undefined;

/** What a job's status comes to. Each screen has its own words and colours for it. */
export function jobState(status: Job['status']) {
  if (status === 'auto-pause') return 'paused';
  if (status === 'close-b') return 'closed';
  return status === 'hired' || status === 'close-a' || status === 'close-c' ? 'hired' : 'open';
}

/** These tiers read what a job is about even where the rest of it is closed to them. */
export const readsAnyJob = (seller: Seller) =>
  seller?.subscription_role === SubscriptionRole.payAsYouGo ||
  seller?.subscription_role === SubscriptionRole.six;

/** The job's own name, or one made of its client, category and state, in one or two lines. */
export function jobTitle(job: Partial<Job>, showsProjectName: boolean): string[] {
  const { project_name, first_name, last_name, category_name, state_name } = job;
  if (project_name && showsProjectName) return [plainText(project_name)];
  const client = `${clientName(first_name, last_name)} - ${plainText(category_name)}`;
  return isPresent(state_name) ? [client, `in ${state_name}`] : [client];
}

interface Viewer {
  seller: Seller;
  packages: SubscriptionPackage[];
  /** The list in which the job stands; none when a link or a push message opened it. */
  listType?: JobListType;
}

/** What a job means to one seller, and how much of it they may know. */
export function jobFacts(job: Job, { seller, packages, listType }: Viewer) {
  const { subscriptionBlock, subscriptionBlockBlur } = checkJobMembershipBlockStatus(
    seller ? [seller] : [],
    packages,
    job,
  );
  const isReferred = listType === 'refer';
  const knowsTerms = !subscriptionBlock && seller?.subscription_role !== SubscriptionRole.payAsYouGo;
  return {
    subscriptionBlock,
    subscriptionBlockBlur,
    /** Title and description are to be `masked`. Everything else about the client is with `subscriptionBlock`. */
    isMasked: subscriptionBlock && !readsAnyJob(seller),
    isInternational: job.international_job === 1 && job.job_country_id !== seller?.country_id,
    isInterstate:
      !isReferred &&
      job.is_national_job === 1 &&
      !checkIfSellerStateIdPresentInJobId(seller?.local_city_id, job),
    /** 0 also where the seller isn't to know. */
    artistCount: knowsTerms ? (job.artist_count ?? 0) : 0,
    /** Null where there is none to show. */
    commission: knowsTerms && !isReferred ? (job.discount_commission ?? null) : null,
  };
}

export type JobFacts = ReturnType<typeof jobFacts>;
