import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

import { SingleItemSkeletonLoader } from './cards/SingleItemSkeletonLoader';
import { cardStyles } from './cards/styles';

/** The whole tab before anything is known. */
export const DashboardSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading your dashboard" style={styles.page}>
    <Shape width={200} height={40} radius={4} />
    <Shape width={120} height={30} radius={4} />
    <View style={cardStyles.grid}>
      {Array.from({ length: 8 }, (_, index) => (
        <SingleItemSkeletonLoader key={index} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 10, padding: 20, overflow: 'hidden' },
});
