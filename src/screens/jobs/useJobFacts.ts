import type { Job, JobListType } from '@/core/records';
import { useSeller, useStore } from '@/core/store';
import { jobFacts } from '@/domain/jobFacts';

/** `jobFacts` for the signed-in seller, as the records stand now. */
export function useJobFacts(job: Job, listType: JobListType | undefined) {
  const seller = useSeller();
  const packages = useStore((state) => state.subscriptionDetails);
  return jobFacts(job, { seller, packages, listType });
}
