/*
 * Puts two labels at the opposite ends of a line above a list. The side padding equals that of the
 * list rows, so labels and rows share their edges. Long labels shrink instead of overflowing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

export const ColumnLabels = ({ left, right }: { left: string; right: string }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{left}</Text>
    <Text style={styles.label}>{right}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: '5%',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  label: { ...layoutStyles.regularTxtSmall, ...layoutStyles.semiBoldTxt, flexShrink: 1 },
});
