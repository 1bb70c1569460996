import { Pressable, Text } from 'react-native';

import type { Job, JobListType } from '@/core/records';
import { useStore } from '@/core/store';
import { jobTitle } from '@/domain/jobFacts';
import { masked } from '@/domain/orderFacts';
import { showsProjectNames } from '@/domain/payoutAccount';

import { openJobPage } from '../openJobPage';
import { useJobFacts } from '../useJobFacts';

interface Props {
  item: Job;
  jobListType: JobListType;
}

export function JobBlock({ item, jobListType }: Props) {
  const facts = useJobFacts(item, jobListType);
  const title = jobTitle(item, useStore(showsProjectNames)).join(' ');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => openJobPage(item, jobListType)}
      style={{ padding: 20 }}
    >
      <Text>{facts.isMasked ? masked(title) : title}</Text>
    </Pressable>
  );
}
