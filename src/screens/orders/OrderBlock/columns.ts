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
  middle: { ...layoutStyles.colFivetyFive, justifyContent: 'center', paddingLeft: 10 },
  right: { ...layoutStyles.colTwentyFive, paddingRight: 12, textAlign: 'right' },
});
