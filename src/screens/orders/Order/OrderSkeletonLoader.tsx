import { StyleSheet, View } from 'react-native';

import { colors, headerStyles } from '@/core/theme';

import { SkeletonRow } from '../OrderBlock/OrderBlockSkeletonLoader';

/** The whole screen before its first orders are there. */
export const OrderSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading orders" style={styles.page}>
    <View style={headerStyles.headerWrapper}>
      <View style={styles.heading} />
      <View style={styles.buttons}>
        <View style={styles.button} />
        <View style={styles.button} />
      </View>
    </View>
    {Array.from({ length: 9 }, (_, index) => (
      <SkeletonRow key={index} />
    ))}
  </View>
);

const shape = { backgroundColor: colors.bgPrimary };

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  heading: { ...shape, width: 120, height: 30, borderRadius: 15, marginVertical: 7.5 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { ...shape, width: 30, height: 30, borderRadius: 15 },
});
