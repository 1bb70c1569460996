/*
 * Styles the seller's profile forms: the scrolling body and its headings, the save button,
 * checkboxes, two kinds of radio buttons, and price texts. The radio buttons all start from
 * `choice`; `amount` gives them a fixed share of the row, `word` lets them follow their text. Each
 * has an active twin made by spreading `chosen` last, with a matching text style for either state.
 */
import { Platform, StyleSheet } from 'react-native';

import { cell, centred, formBody, row } from './boxes';
import { colors } from './colors';
import { fonts } from './fonts';
import { text } from './text';

const wrappingRow = { flexDirection: 'row', flexWrap: 'wrap' } as const;

/**
 * The bottom margin also separates the lines once the buttons wrap.
 */
const choice = {
  ...centred,
  backgroundColor: colors.secondaryPrimary,
  borderWidth: 1,
  borderColor: colors.primary,
  borderRadius: 5,
  marginBottom: 20,
};

/**
 * The border already has this colour, so choosing a button changes only its fill and nothing
 * moves. The unchosen label has the same colour too and would vanish on it, so the label must
 * switch to its active style at the same moment.
 */
const chosen = { backgroundColor: colors.primary };

/**
 * Three fit in a line if it is at least 300 wide, because the margins come on top of the 30%: at
 * 360, three take 3 × (108 + 10) = 354. In a narrower line the third wraps.
 */
const amount = { ...choice, minHeight: 50, ...cell('30%'), marginHorizontal: 5 };

/**
 * The second `cell` replaces both the maximum width and the basis of the first. At 360, four take
 * 4 × (72 + 10) = 328, and a fifth wraps.
 */
const smallAmount = { ...amount, ...cell('20%') };

/**
 * As wide as its text and padding, but never wider than the line, so a long text breaks inside its
 * button.
 */
const word = {
  ...choice,
  maxWidth: '100%',
  paddingVertical: 10,
  paddingHorizontal: 20,
  marginRight: 10,
} as const;

/**
 * `saveBtn` sets its top and bottom margins to 0 one by one, which also cancels the
 * `marginVertical` of a button style it is combined with.
 */
export const profileFormStyles = StyleSheet.create({
  editProfileMainContainer: formBody,
  editProfileContainer: { marginVertical: 20 },
  editProfileContainerHeader: { marginTop: 20 },
  editProfileContainerTitle: { ...text('bodySemiBold', 'headingOne', 'primary'), textAlign: 'left' },
  editProfileContainerInfo: text('bodyMedium', 'paraSizeTwo', 'fontColorOne'),
  mandatoryMark: { color: colors.customRed, fontSize: fonts.headingTwo },
  mandatoryMarkSmall: { color: colors.customRed, fontSize: fonts.paraSizeThree },
  errorTxt: { ...text('bodyMedium', 'paraSizeTwo', 'customRed'), marginVertical: 10 },
  addProfileImageContainer: {
    ...centred,
    width: '100%',
    height: 150,
    borderRadius: 12,
    borderStyle: 'dashed',
    borderWidth: 2,
    borderColor: colors.bgSecondary,
  },
  // On iOS the button reaches down to the home indicator.
  saveBtn: { minHeight: Platform.OS === 'ios' ? 65 : 50, marginTop: 0, marginBottom: 0 },
  noDataTitleTxt: { ...text('headingBold', 'headingTwo', 'primary'), textAlign: 'center', marginBottom: 12 },
  noDataInfoTxt: { ...text('bodyMedium', 'paraSizeTwo', 'fontColorOne'), textAlign: 'center' },

  checkboxWrapper: { ...row, backgroundColor: colors.bgQuinary, borderRadius: 5, padding: 10 },
  checkboxLabelTxt: {
    ...text('bodyRegular', 'paraSizeTwo', 'fontColorTwo'),
    marginLeft: 10,
    flexShrink: 1,
  },
  checkboxLabelTxtSmall: { ...text('bodyRegular', 'paraSizeThree', 'fontColorTwo'), marginLeft: 10 },
  amountRadioBtnGroup: wrappingRow,
  amountRadioBtn: amount,
  amountRadioActiveBtn: { ...amount, ...chosen },
  amountRadioBtnSmall: smallAmount,
  amountRadioActiveBtnSmall: { ...smallAmount, ...chosen },
  amountRadioBtnTxt: text('bodyRegular', 'paraSizeTwo', 'primary'),
  amountRadioBtnActiveTxt: text('bodyRegular', 'paraSizeTwo', 'white'),
  amountRadioBtnTxtSmall: text('bodyRegular', 'paraSizeThree', 'primary'),
  amountRadioBtnActiveTxtSmall: text('bodyRegular', 'paraSizeThree', 'white'),
  concernRadioBtnGroup: wrappingRow,
  concernRadioBtn: word,
  concernRadioActiveBtn: { ...word, ...chosen },
  concernRadioBtnTxt: text('bodyRegular', 'paraSizeTwo', 'primary'),
  concernRadioBtnActiveTxt: text('bodyRegular', 'paraSizeTwo', 'white'),
  concernRadioBtnCoverWidth: { width: '100%' },

  makeupPriceTitleTxt: { ...text('headingBold', 'headingOne', 'primary'), textAlign: 'left', marginTop: 40 },
  makeupPriceTitleTwoTxt: { ...text('bodySemiBold', 'headingThree', 'secondaryBlack'), marginTop: 20 },
  makeupPriceTitleTwoInfoTxt: text('bodyRegular', 'paraSizeThree', 'fontColorOne'),
  makeupPriceQLYPriceTxt: { ...text('bodyBold', 'headingTwo', 'fontColorTwo'), marginTop: 10 },
  wbCardTitleTxt: text('headingBold', 'headingTwo', 'primary'),
  wbCardPriceTxt: { ...text('bodyBold', 'headingTwo', 'fontColorTwo'), marginLeft: 15 },
  wbCardTaglineTxt: text('bodyRegular', 'paraSizeOne', 'secondaryBlack'),
  wbCardDescriptionTxt: {
    ...text('bodyRegular', 'paraSizeThree', 'fontColorOne'),
    lineHeight: fonts.lineHeightHeadingThree,
  },
});
