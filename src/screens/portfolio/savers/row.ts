import { StyleSheet } from 'react-native';

import { colors } from '@/core/theme';

/** A line of the lists that tell who is interested in the seller's work. */
export const { row } = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: '5%',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
});
