import type { RouteProp } from '@react-navigation/native';
import { Text } from 'react-native';

import type { StackParams } from '@/core/navigation';
import type { Job, JobListType } from '@/core/records';
import { useStore } from '@/core/store';
import { headerStyles } from '@/core/theme';
import { jobTitle } from '@/domain/jobFacts';
import { masked } from '@/domain/orderFacts';
import { showsProjectNames } from '@/domain/payoutAccount';

import { useJobFacts } from '../useJobFacts';

function Title({ job, listType }: { job: Job; listType: JobListType | undefined }) {
  const { isMasked } = useJobFacts(job, listType);
  const [first, second] = jobTitle(job, useStore(showsProjectNames));
  const shown = (text: string) => (isMasked ? masked(text) : text);
  return (
    <>
      <Text accessibilityRole="header" numberOfLines={1} style={headerStyles.userNameHeadingText}>
        {shown(first)}
      </Text>
      {second && (
        <Text numberOfLines={1} style={[headerStyles.jobDetailLocationText, { marginBottom: 0 }]}>
          {shown(second)}
        </Text>
      )}
    </>
  );
}

/** Names the job in the header as soon as the screen knows it. */
export function JobDetailsTitle({ route }: { route: RouteProp<StackParams, 'JobDetails'> }) {
  const { details, jobListType } = route.params;
  if (details) return <Title job={details} listType={jobListType} />;
  return (
    <Text accessibilityRole="header" numberOfLines={1} style={headerStyles.userNameHeadingText}>
      {details === null ? 'Job Not Found' : 'Job Details'}
    </Text>
  );
}
