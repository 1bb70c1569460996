import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

import { cardStyles } from '../styles';

/** Stands where a job will be. */
export const JobBlockSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading jobs" style={cardStyles.card}>
    <View style={cardStyles.line}>
      <View style={styles.text}>
        <Shape width="70%" height={18} />
        <Shape width="90%" height={10} />
        <Shape width="50%" height={10} />
      </View>
      <Shape width={70} height={18} />
    </View>
    <View style={cardStyles.foot}>
      <Shape width={50} height={14} />
      <Shape width={50} height={14} />
      <Shape width={50} height={14} />
    </View>
    <View style={cardStyles.foot}>
      <Shape width={70} height={10} />
      <Shape width={50} height={10} />
      <View style={styles.end}>
        <Shape width={70} height={10} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  text: { flex: 1, gap: 10 },
  end: { marginLeft: 'auto' },
});
