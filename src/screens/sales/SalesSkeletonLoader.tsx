import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { Shape } from '@/widgets';

import { saleStyles } from './styles';

const Card = () => (
  <View style={saleStyles.card}>
    <View style={styles.row}>
      <Shape width={80} height={80} radius={6} />
      <View style={styles.bars}>
        <Shape width="80%" height={16} />
        <Shape width="60%" height={12} />
        <Shape width="50%" height={12} />
      </View>
    </View>
    <View style={styles.row}>
      {[0, 1].map((column) => (
        <View key={column} style={styles.bars}>
          <Shape width="50%" height={12} />
          <Shape width="80%" height={10} />
          <Shape width="70%" height={10} />
        </View>
      ))}
    </View>
    <Shape width="100%" height={44} radius={7.5} />
  </View>
);

/** Stands where the sales will be. */
export const SalesSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading your sales" style={styles.page}>
    {[0, 1, 2, 3].map((card) => (
      <Card key={card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 20, overflow: 'hidden', backgroundColor: colors.white },
  row: { flexDirection: 'row', gap: 12 },
  bars: { flex: 1, gap: 10, justifyContent: 'center' },
});
