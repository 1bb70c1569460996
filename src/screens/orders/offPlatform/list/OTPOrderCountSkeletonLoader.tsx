import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

const Order = () => (
  <View style={styles.order}>
    <Shape width={40} height={40} />
    <View style={styles.text}>
      <Shape width={80} height={15} radius={4} />
      <Shape width="100%" height={10} radius={4} />
      <View style={styles.button}>
        <Shape width="70%" height={25} radius={4} />
      </View>
    </View>
  </View>
);

/** In the list while its orders are on their way. */
export const OTPOrderCountSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading" style={styles.page}>
    <View style={styles.head}>
      <Shape width={150} height={30} radius={4} />
      <Shape width="100%" height={10} radius={4} />
      <Shape width="90%" height={10} radius={4} />
    </View>
    <Order />
    <Order />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 24 },
  head: { alignItems: 'center', gap: 10 },
  order: { flexDirection: 'row', gap: 12 },
  text: { flex: 1, gap: 8 },
  button: { alignItems: 'flex-end' },
});
