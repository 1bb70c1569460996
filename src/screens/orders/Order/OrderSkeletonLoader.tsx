import { StyleSheet, View } from 'react-native';

import { colors, headerStyles } from '@/core/theme';
import { Shape } from '@/widgets';

import { SkeletonRow } from '../OrderBlock/OrderBlockSkeletonLoader';

/** The whole screen before its first orders are there. */
export const OrderSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading orders" style={styles.page}>
    <View style={headerStyles.headerWrapper}>
      <View style={styles.heading}>
        <Shape width={120} height={30} />
      </View>
      <View style={styles.buttons}>
        <Shape width={30} height={30} />
        <Shape width={30} height={30} />
      </View>
    </View>
    {Array.from({ length: 9 }, (_, index) => (
      <SkeletonRow key={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  heading: { marginVertical: 7.5 },
  buttons: { flexDirection: 'row', gap: 12 },
});
