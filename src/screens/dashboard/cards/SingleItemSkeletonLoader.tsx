import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

import { cardStyles } from './styles';

/** Stands in place of one card. */
export const SingleItemSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading" style={[cardStyles.card, styles.card]}>
    <View style={[styles.shape, { width: 30, height: 30 }]} />
    <View style={[styles.shape, { width: 90, height: 14 }]} />
    <View style={[styles.shape, { width: 50, height: 22 }]} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12 },
  shape: { borderRadius: 8, backgroundColor: colors.bgPrimary },
});
