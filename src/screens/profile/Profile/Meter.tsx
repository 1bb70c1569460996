import { StyleSheet, Text, View } from 'react-native';

import { actions } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

/** How much of the profile is there; opens the list of what is missing. */
export const Meter = ({ percentage }: { percentage: number }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Profile Completed ${percentage}%`}
    onPress={() => actions.showProgressModal(true)}
    style={({ pressed }) => [styles.meter, pressed && styles.pressed]}
  >
    <View style={styles.row}>
      <Text style={styles.text}>Profile Completed</Text>
      <Text style={styles.text}>{percentage}%</Text>
    </View>
    <View style={styles.track}>
      <View style={[styles.done, { width: `${Math.min(percentage, 100)}%` }]} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  meter: { gap: 8, paddingVertical: 14, paddingHorizontal: '6%' },
  pressed: { backgroundColor: colors.bgQuinary },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { ...layoutStyles.regularTxtSmall, ...layoutStyles.semiBoldTxt },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.bgPrimary },
  done: { height: 6, borderRadius: 3, backgroundColor: colors.primary },
});
