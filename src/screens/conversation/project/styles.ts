import { StyleSheet } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';

/** What the two layouts of the sheet have in common. */
export const projectStyles = StyleSheet.create({
  title: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeOne,
    lineHeight: fonts.lineHeightParaSizeOne,
    color: colors.fontColorTwo,
    textTransform: 'capitalize',
    marginBottom: 8,
  },
  artists: { ...layoutStyles.regularTxtSmall, marginLeft: 0, marginBottom: 16 },
  words: { ...layoutStyles.regularTxtSmall, textTransform: 'capitalize' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
