import { StyleSheet } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

/** Rows and the shapes that stand in for them. */
export const columns = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  // No higher than the picture, whose edge the status covers.
  left: { ...layoutStyles.colTwo, alignSelf: 'flex-start', alignItems: 'center', paddingLeft: 5 },
  middle: { ...layoutStyles.colFivetyFive, flexShrink: 1, justifyContent: 'center', paddingLeft: 10 },
  // On a narrow phone a date needs more, and takes it from the name.
  right: { flexShrink: 0, minWidth: '25%', paddingRight: 12, textAlign: 'right' },
});
