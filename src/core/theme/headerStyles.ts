/*
 * Styles the bars at the top of screens: their titles, square touch areas for buttons, a search
 * field and a small percentage text. `row` lays the bars out and `text` supplies the type, with
 * overrides spread or written after it.
 */
import { StyleSheet } from 'react-native';

import { centred, row, shadow } from './boxes';
import { colors } from './colors';
import { fonts } from './fonts';
import { inputText, text } from './text';

/**
 * Changes only how the title is drawn; the string itself keeps its letters.
 */
const capitalised = { textAlign: 'left', textTransform: 'capitalize' } as const;

/**
 * `pageHeadingText` raises the size to 30 but keeps the line height of `headingOne`, so the two
 * must be changed together. The search bar needs its background colour, since Android draws an
 * elevation's shadow only for a view that has one.
 */
export const headerStyles = StyleSheet.create({
  headerWrapper: {
    ...row,
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: '#E8E8E8',
    paddingLeft: 20,
    paddingRight: 15,
    paddingVertical: 12,
  },
  headerSearchWrapper: {
    ...row,
    minHeight: 60,
    backgroundColor: colors.white,
    ...shadow(colors.black, 0.23, 2.62, 2),
  },
  heading: row,
  pageHeadingText: {
    ...text('headingBold', 'headingOne', 'secondaryBlack'),
    fontSize: 30,
    ...capitalised,
  },
  userNameHeadingText: { ...text('headingBold', 'paraSizeOne', 'black'), ...capitalised },
  userOrderHeadingText: {
    ...text('headingBold', 'paraSizeFour', 'black'),
    textTransform: 'capitalize',
    letterSpacing: 1,
    marginBottom: 8,
  },
  jobDetailLocationText: {
    ...text('headingBold', 'paraSizeFour', 'black'),
    textTransform: 'capitalize',
    marginBottom: 8,
  },
  headerBtn: { ...centred, width: 45, height: 45 },
  headerBackBtn: { ...centred, width: 55, height: 45 },
  subHeaderInputField: {
    ...inputText('paraSizeTwo', 'secondaryBlack'),
    width: '100%',
    minHeight: 45,
    paddingHorizontal: 10,
  },
  titlePercentageTxt: {
    ...text('bodyRegular', 'paraSizeFive', 'secondaryBlack'),
    lineHeight: fonts.lineHeightParaSizeFour,
  },
});
