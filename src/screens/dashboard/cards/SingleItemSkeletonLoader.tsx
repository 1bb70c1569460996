import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

import { cardStyles } from './styles';

/** Stands in place of one card. */
export const SingleItemSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading" style={[cardStyles.card, styles.card]}>
    <Shape width={30} height={30} radius={8} />
    <Shape width={90} height={14} />
    <Shape width={50} height={22} radius={8} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12 },
});
