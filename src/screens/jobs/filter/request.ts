import type { JobSearch } from '@/core/api';
import type { JobListType, JobsFilter } from '@/core/records';

export const PAGE_SIZE = 10;

/** What the seller has asked the list for. Every page of it is asked for with the same. */
export interface JobQuery {
  listType: JobListType;
  filter: JobsFilter;
  search: string;
}

/** Saved and archived jobs are plain lists. */
export const isFiltered = (listType: JobListType) => listType !== 'favourite' && listType !== 'archived';

export function jobSearch({ listType, filter, search }: JobQuery, page: number): JobSearch {
  const { international_jobs, radius, job_applicant, ...rest } = filter.jobFilterData;
  return {
    jobFilterData: { ...rest, unit: '', radius: [radius], job_applicant: job_applicant === '' ? '' : 0 },
    sort: filter.sort,
    search: search.trim(),
    limit: PAGE_SIZE,
    page_number: page,
    referral_jobs: listType === 'refer',
    international_jobs: listType === 'international',
    local_jobs: listType === 'all',
  };
}
