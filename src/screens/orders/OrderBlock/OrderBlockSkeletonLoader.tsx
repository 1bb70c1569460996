import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

import { columns } from './columns';

export const SkeletonRow = () => (
  <View style={styles.row}>
    <View style={columns.left}>
      <Shape width={60} height={60} />
    </View>
    <View style={[columns.middle, styles.middle]}>
      <Shape width={80} height={20} />
      <Shape width="100%" height={10} />
    </View>
    <View style={[columns.right, styles.right]}>
      <Shape width={20} height={10} />
    </View>
  </View>
);

/** Stands below the list, or in its place, while archived orders load. */
export const OrderBlockSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading orders">
    {Array.from({ length: 5 }, (_, index) => (
      <SkeletonRow key={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: 10 },
  right: { alignItems: 'flex-end' },
  middle: { paddingLeft: 15, gap: 10 },
});
