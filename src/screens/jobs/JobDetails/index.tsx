import { useRoute, type RouteProp } from '@react-navigation/native';

import type { StackParams } from '@/core/navigation';

import { JobPage } from './JobPage';

export { JobDetailsTitle } from './JobDetailsTitle';

/** Another job is another page: nothing of the one before may reach it. */
export function JobDetails() {
  const { params } = useRoute<RouteProp<StackParams, 'JobDetails'>>();
  const id = params.jobId ?? params.details?.id;
  return id && <JobPage key={String(id)} id={id} known={params.details} listType={params.jobListType} />;
}
