import { StyleSheet, View, type DimensionValue } from 'react-native';

import { colors } from '@/core/theme';
import { Shape } from '@/widgets';

const Bar = ({ width, height = 10 }: { width: DimensionValue; height?: number }) => (
  <Shape width={width} height={height} radius={4} />
);

const Card = () => (
  <View style={styles.card}>
    <View style={styles.between}>
      <Bar width={120} height={20} />
      <View style={styles.lines}>
        <Bar width={80} />
        <Bar width={60} />
        <Bar width={40} />
      </View>
    </View>
    <Bar width={150} height={25} />
    {[0, 1, 2].map((row) => (
      <View key={row} style={styles.between}>
        <Bar width="45%" />
        <Bar width="45%" />
      </View>
    ))}
    <Bar width="100%" height={60} />
  </View>
);

/** The reviews before anything is known. */
export const ReviewsSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading your reviews" style={styles.page}>
    <View style={styles.between}>
      <Bar width="48%" height={150} />
      <Bar width="48%" height={150} />
    </View>
    {[0, 1, 2, 3].map((card) => (
      <Card key={card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 30, padding: 15, overflow: 'hidden', backgroundColor: colors.white },
  between: { flexDirection: 'row', justifyContent: 'space-between' },
  card: { gap: 12 },
  lines: { alignItems: 'flex-end', gap: 5 },
});
