import { StyleSheet, View } from 'react-native';

import { Shape } from '@/widgets';

/** Stands where the history will be. */
export const ProfileVisibilityLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading history" style={styles.history}>
    <Shape width={150} height={30} radius={4} />
    {Array.from({ length: 6 }, (_, place) => (
      <View key={place} style={styles.row}>
        <View style={styles.left}>
          <Shape width={30} height={30} />
          <Shape width={5} height={20} radius={4} />
        </View>
        <View style={styles.texts}>
          <Shape width={80} height={20} radius={4} />
          <Shape width={120} height={15} radius={4} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  history: { marginTop: 30, gap: 10 },
  row: { flexDirection: 'row', gap: 12 },
  left: { alignItems: 'center', gap: 5 },
  texts: { gap: 6 },
});
