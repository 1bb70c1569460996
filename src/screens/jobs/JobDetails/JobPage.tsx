import { Text } from 'react-native';

import type { Id } from '@/core/api';
import { open } from '@/core/navigation';
import type { Job, JobListType } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { masked } from '@/domain/orderFacts';
import { plainText } from '@/domain/project';
import { EmptyState, NotThere, ScreenScroll } from '@/widgets';

import { useJobFacts } from '../useJobFacts';

import { useJob } from './useJob';

interface Props {
  id: Id;
  /** As the list had it, or as this page has loaded it. */
  known: Job | null | undefined;
  listType: JobListType | undefined;
}

export function JobPage({ id, known, listType }: Props) {
  const { job, ...load } = useJob(id, known);
  if (job === null) {
    return (
      <EmptyState
        title="OOPS! Looks like the job you are looking for no longer exsists"
        retryLabel="Explore Other Jobs"
        onRetry={() => open('OpenJob')}
      />
    );
  }
  return job ? <Content job={job} listType={listType} /> : <NotThere {...load} />;
}

function Content({ job, listType }: { job: Job; listType: JobListType | undefined }) {
  const { isMasked } = useJobFacts(job, listType);
  const text = plainText(job.job_description);
  return (
    <ScreenScroll contentContainerStyle={{ padding: 20 }}>
      <Text style={layoutStyles.regularTxtSmall}>{`Job Id :  #${job.id}`}</Text>
      <Text style={layoutStyles.regularTxtSmall}>{isMasked ? masked(text) : text}</Text>
    </ScreenScroll>
  );
}
