/*
 * Shows the jobs of the current list in a ListScreen. The whole jobs object is spread into it, so
 * data and load state arrive under their own names; added here is how a job, an empty list and the
 * waiting states look.
 */
import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { cornerRoom, ListScreen } from '@/widgets';

import { isFiltered } from '../filter';
import { JobBlock } from '../JobBlock';
import { JobBlockSkeletonLoader, JobsPlaceholder } from '../placeholders';

import { NoJobs } from './NoJobs';
import type { Jobs } from './useJobs';

export function JobList({ jobs }: { jobs: Jobs }) {
  // The count is shown for saved jobs only: 1 reads "1 Result Showing", 0 reads "0 Results
  // Showing". Other lists have a gap of 12 there.
  const { count, query } = jobs;
  const { listType } = query;
  return (
    <ListScreen
      {...jobs}
      render={(job) => <JobBlock item={job} jobListType={listType} />}
      empty={
        <View style={styles.empty}>
          <NoJobs isFiltered={isFiltered(listType)} />
        </View>
      }
      failed="The jobs could not be loaded."
      placeholder={<JobsPlaceholder />}
      restPlaceholder={<JobBlockSkeletonLoader />}
      header={
        listType === 'favourite' ? (
          <Text style={[layoutStyles.regularTxtSmall, styles.count]}>
            {`${count} Result${count === 1 ? '' : 's'} Showing`}
          </Text>
        ) : (
          <View style={styles.space} />
        )
      }
      list={{ contentContainerStyle: cornerRoom }}
    />
  );
}

/**
 * The empty state takes the same cornerRoom as the list's content.
 */
const styles = StyleSheet.create({
  count: { paddingHorizontal: 20, paddingVertical: 12 },
  space: { height: 12 },
  empty: { flexGrow: 1, ...cornerRoom },
});
