import type { Job, JobListType } from '@/core/records';

interface Props {
  jobs: Job[];
  listType: JobListType;
}

/** The jobs of the list, each where it is wanted. Not there yet. */
export const OpenJobsMapView = (_: Props) => null;
