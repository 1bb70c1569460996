import type { Job, JobListType, SellerDetails, SellerImageCount } from '@/core/records';
import { ENOUGH_IMAGES, imagesIn } from '@/domain/artworks';
import { jobNeedsCard } from '@/domain/cardOnFile';
import { clientName } from '@/domain/clientName';
import { jobState } from '@/domain/jobFacts';
import { jobRequirements, plainText, type Requirement, type RequirementKind } from '@/domain/project';

/** Clients see what the seller has done in the category of their job. */
export const hasPortfolioFor = (job: Job, counts?: SellerImageCount[]) =>
  imagesIn(counts, job.category_id) >= ENOUGH_IMAGES;

interface Circumstances {
  seller: SellerDetails | undefined;
  imageCounts: SellerImageCount[] | undefined;
  isPayoutReady: boolean;
  subscriptionBlock: boolean;
  listType: JobListType | undefined;
}

export type Foot = 'sent' | 'nothing' | 'payout' | 'membership' | 'portfolio' | 'card' | 'composer';

/** What stands below a job: the way to answer it, or the first of the things that hold the seller back. */
export function footOf(job: Job, { seller, imageCounts, isPayoutReady, ...rest }: Circumstances): Foot {
  const state = jobState(job.status);
  if (job.applied) return 'sent';
  if (state === 'hired' || (state === 'paused' && isPayoutReady) || rest.listType === 'refer')
    return 'nothing';
  if (!isPayoutReady) return 'payout';
  if (rest.subscriptionBlock) return 'membership';
  if (!hasPortfolioFor(job, imageCounts)) return 'portfolio';
  if (jobNeedsCard(seller, job)) return 'card';
  return rest.listType === 'archived' ? 'nothing' : 'composer';
}

/** Names the job where something else is on the screen. */
export const titleOf = ({ id, project_name }: Job) => plainText(project_name) || `Job #${id}`;

export function postedBy({ first_name, last_name, user_as, company_type }: Job) {
  const company = company_type ? ` | ${company_type}` : '';
  return `${clientName(first_name, last_name)} ( ${user_as ?? ''} ${company})`;
}

/** These are read after the budget. */
const afterBudget: RequirementKind[] = ['state', 'deadline', 'studio', 'duration'];

/** What the job asks for, before its budget and after it. */
export function requirementsOf(...asked: Parameters<typeof jobRequirements>): [Requirement[], Requirement[]] {
  const all = jobRequirements(...asked);
  return [
    all.filter(({ kind }) => !afterBudget.includes(kind)),
    afterBudget.flatMap((kind) => all.filter((requirement) => requirement.kind === kind)),
  ];
}
