import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

import { cardStyles } from '../styles';

/** Stands where a job will be that the seller can't answer yet. */
export const JobBlockInActiveSekeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading jobs" style={cardStyles.card}>
    <View style={cardStyles.line}>
      <View style={styles.text}>
        <Shape width="70%" height={18} />
        <Shape width="90%" height={10} />
        <Shape width="30%" height={10} />
      </View>
      <Shape width={70} height={18} />
    </View>
    <Shape width="40%" height={14} />
    <Shape width="40%" height={14} />
    <Shape width="50%" height={14} />
    <Shape width="100%" height={50} />
    <View style={[cardStyles.foot, styles.ends]}>
      <Shape width={50} height={14} />
      <Shape width={120} height={10} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  text: { flex: 1, gap: 10 },
  ends: { justifyContent: 'space-between' },
});
