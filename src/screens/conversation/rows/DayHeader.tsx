import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';

import { dayLabel } from './rules';

export const DayHeader = ({ date }: { date: string }) => (
  <View style={styles.line}>
    <View style={styles.rule} />
    <Text style={styles.label}>{dayLabel(date, new Date())}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { width: '95%', alignSelf: 'center', alignItems: 'center', marginTop: 20, marginBottom: 10 },
  rule: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: colors.borderDivisionColor,
  },
  label: {
    paddingHorizontal: 12,
    backgroundColor: colors.white,
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.fontColorOne,
  },
});
