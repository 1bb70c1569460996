/*
 * Draws `count` grey rows while notifications load, each with a picture and three lines. A count
 * of 0 leaves just the padding.
 */
import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

/** Stands where notifications will be. */
export const NotificationSkeletonLoader = ({ count }: { count: number }) => (
  <View role="progressbar" accessibilityLabel="Loading" style={styles.list}>
    {Array.from({ length: count }, (_, row) => (
      <View key={row} style={styles.row}>
        <Shape width={50} height={50} />
        <View style={styles.text}>
          <Shape width="100%" height={15} radius={4} />
          <Shape width="80%" height={12} radius={4} />
          <Shape width={40} height={10} radius={4} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * Padding, gap and picture size equal those of `NotificationItem`, so the rows keep their layout
 * when the real ones come.
 */
const styles = StyleSheet.create({
  list: { gap: 20, paddingVertical: 14, paddingHorizontal: 16, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 12 },
  text: { flex: 1, gap: 6 },
});
