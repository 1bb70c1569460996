import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

/** Stands where the carrier's steps will be. */
export const TrackingDetailsSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading the tracking" style={styles.row}>
    <Shape width={16} height={240} />
    <View style={styles.bars}>
      {[0, 1, 2, 3, 4].map((step) => (
        <Shape key={step} width="70%" height={14} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20, paddingLeft: 12, marginTop: 20 },
  bars: { flex: 1, justifyContent: 'space-around' },
});
