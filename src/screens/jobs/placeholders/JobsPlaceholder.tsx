import { View } from 'react-native';

import { JobBlockSkeletonLoader } from './JobBlockSkeletonLoader';

/** In place of a list that is on its way. */
export const JobsPlaceholder = () => (
  <View style={{ flex: 1, paddingTop: 12, overflow: 'hidden' }}>
    <JobBlockSkeletonLoader />
    <JobBlockSkeletonLoader />
    <JobBlockSkeletonLoader />
    <JobBlockSkeletonLoader />
  </View>
);
