import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { Shape } from '@/widgets';

const Bar = ({ width, height }: { width: number; height: number }) => (
  <Shape width={width} height={height} radius={4} />
);

const Row = () => (
  <View style={styles.row}>
    <View style={styles.column}>
      <Bar width={40} height={15} />
      <Bar width={60} height={12} />
      <Bar width={25} height={10} />
    </View>
    <View style={[styles.column, styles.right]}>
      <Bar width={30} height={12} />
      <Bar width={50} height={8} />
      <Bar width={25} height={12} />
    </View>
  </View>
);

/** The earnings before anything is known. */
export const TransactionSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading your earnings" style={styles.page}>
    <View style={styles.button}>
      <Shape width={40} height={40} radius={8} />
    </View>
    <View style={styles.header}>
      <Bar width={60} height={15} />
      <Bar width={120} height={25} />
      <Bar width={100} height={20} />
    </View>
    {Array.from({ length: 12 }, (_, index) => (
      <Row key={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 30, padding: 20, overflow: 'hidden', backgroundColor: colors.white },
  button: { alignSelf: 'flex-end' },
  header: { alignItems: 'center', gap: 10, marginTop: -30 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { gap: 6 },
  right: { alignItems: 'flex-end' },
});
