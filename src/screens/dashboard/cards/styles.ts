import { StyleSheet } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

export const cardStyles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  card: {
    ...layoutStyles.boxShadowCustom,
    alignItems: 'center',
    justifyContent: 'center',
    width: '48%',
    minHeight: 150,
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.borderDivisionColor,
    borderRadius: 12,
  },
});
