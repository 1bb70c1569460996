import { StyleSheet, Text } from 'react-native';

import { colors, fonts } from '@/core/theme';

export const StatusChip = ({ status, cancelled }: { status: string; cancelled: boolean }) => (
  <Text style={[styles.chip, cancelled && styles.cancelled]}>{status}</Text>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.green,
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: '#2f7d0c',
  },
  cancelled: { borderColor: colors.customRed, color: colors.customRed },
});
