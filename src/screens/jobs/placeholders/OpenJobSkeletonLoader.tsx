import { StyleSheet, View } from 'react-native';

import { headerStyles } from '@/core/theme';
import { Shape } from '@/widgets';

import { JobsPlaceholder } from './JobsPlaceholder';

/** The whole screen before it is known what the seller may see. */
export const OpenJobSkeletonLoader = () => (
  <View style={styles.page}>
    <View style={[headerStyles.headerWrapper, styles.header]}>
      <Shape width={150} height={30} />
      <View style={styles.row}>
        <Shape width={30} height={30} />
        <Shape width={30} height={30} />
      </View>
    </View>
    <View style={[styles.row, styles.filters]}>
      {Array.from({ length: 5 }, (_, index) => (
        <Shape key={index} width={80} height={30} />
      ))}
    </View>
    <JobsPlaceholder />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  header: { height: 70 },
  row: { flexDirection: 'row', gap: 12 },
  filters: { height: 60, paddingVertical: 15, paddingHorizontal: 12 },
});
