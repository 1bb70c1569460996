/*
 * Styles a padded sheet of centred text rows, a close button and a block of payment details.
 * Fonts, sizes and colours come from `text`; keys written after that spread replace its values.
 */
import { StyleSheet } from 'react-native';

import { centred } from './boxes';
import { colors } from './colors';
import { fonts } from './fonts';
import { text } from './text';

/**
 * The close button is positioned absolutely and takes no room, so its container has a height of 50
 * to match. Radius 25 is half of 50, which makes a circle.
 */
export const actionSheetStyles = StyleSheet.create({
  actionSheetContainer: { paddingHorizontal: '10%' },
  leadsActionSheetText: {
    ...text('bodyMedium', 'paraSizeTwo', 'secondaryBlack'),
    textAlign: 'center',
    paddingVertical: 15,
  },
  ActionSheetBottomBorder: { borderBottomWidth: 0.5, borderBottomColor: colors.bgSecondary },
  ActionsheetCloseBtnContainer: { height: 50 },
  ActionsheetCloseBtn: {
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    width: 50,
    height: 50,
    borderRadius: 25,
  },
  actionSheetDivider: { marginTop: 10 },
  paymentInfoViewWrap: { marginVertical: 20 },
  paymentInfoTitleTxt: {
    ...text('bodyMedium', 'headingThree', 'fontColorTwo'),
    lineHeight: fonts.lineHeightHeadingTwo,
  },
  paymentTitleWrap: {
    borderBottomWidth: 2,
    borderBottomColor: colors.borderDivisionColor,
    paddingBottom: 12,
    marginBottom: 12,
  },
  paymentInfoTxt: text('bodyMedium', 'paraSizeTwo', 'fontColorOne'),
});
