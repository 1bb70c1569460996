import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';

import { dayLabel } from './rules';

interface Props {
  /** Both as "2024-03-05". */
  date: string;
  today: string;
}

export const DayHeader = ({ date, today }: Props) => (
  <View style={styles.line}>
    <View style={styles.rule} />
    <Text accessibilityRole="header" style={styles.label}>
      {dayLabel(date, today)}
    </Text>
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
