import { ApiCall, rowsOf } from '@/core/api';

import { jobSearch, PAGE_SIZE, type JobQuery } from '../filter';

/** One page of the list that the seller has asked for. */
export async function fetchJobs(query: JobQuery, page: number) {
  const plain = { page, limit: PAGE_SIZE };
  if (query.listType === 'favourite') return rowsOf(await ApiCall.getFavouriteJobsList(plain));
  if (query.listType === 'archived') return rowsOf(await ApiCall.getArchivedJobsList(plain));
  return rowsOf(await ApiCall.getJobsListV3(jobSearch(query, page)));
}
