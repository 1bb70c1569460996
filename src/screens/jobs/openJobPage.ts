import { MixPanelTrack } from '@/core/analytics';
import { open } from '@/core/navigation';
import type { Job, JobListType } from '@/core/records';
import { getSeller, getState } from '@/core/store';
import { jobFacts } from '@/domain/jobFacts';

/** Opens a job that a list or the map shows. */
export function openJobPage(job: Job, listType: JobListType) {
  const packages = getState().subscriptionDetails;
  const facts = jobFacts(job, { seller: getSeller(), packages, listType });
  MixPanelTrack.jobDetails(
    job.id,
    facts.isInternational,
    facts.subscriptionBlock,
    facts.subscriptionBlockBlur,
    listType,
    job.discount_commission,
    facts.isInterstate,
  );
  open('JobDetails', { details: job, jobListType: listType });
}
