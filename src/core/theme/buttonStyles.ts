/*
 * Builds the looks of buttons in layers: `shape` is the bare box, `button` adds the outer margin,
 * `outlined` adds a white fill and a border, and `label` makes the text to go inside. A component
 * combines a box with a label style, and may add a modifier for width, margin or corners. The
 * names don't follow the colour tokens: `btn` is filled with `primary`, `btnPrimary` with
 * `secondary`.
 */
import { StyleSheet } from 'react-native';

import { cell, centred, row } from './boxes';
import { colors } from './colors';
import { fonts } from './fonts';
import { text, type Color, type TextSize } from './text';

/**
 * Has no outer margin, so `btn` and `btnUnderLine` sit flush with their neighbours. A change here
 * reaches every style built on `button` and `outlined` too.
 */
const shape = {
  ...centred,
  width: '100%',
  // As high as its label needs, which may be drawn large.
  minHeight: 50,
  borderRadius: 7.5,
  paddingVertical: 5,
  paddingHorizontal: 10,
} as const;

/**
 * `btnNoMargin` can undo this margin because `marginTop` and `marginBottom` win over
 * `marginVertical` in React Native.
 */
const button = { ...shape, marginVertical: 10 } as const;

/**
 * Shared by `btnSecondary` and `requestPaymentbtn`, so a change alters both.
 */
const outlined = {
  ...button,
  backgroundColor: colors.white,
  borderWidth: 1,
  borderColor: colors.primary,
} as const;

/**
 * Always semi-bold; styles that want another weight must name `fontFamily` after spreading the
 * result, as `btntxtSecondary` does.
 */
const label = (size: TextSize, color: Color) => ({
  ...text('bodySemiBold', size, color),
  letterSpacing: 0.25,
});

/**
 * Two `modalHalfbtn` fill a row exactly: each takes 48% plus 1% margin on either side, which makes
 * 50%. `googleLoginbtn` and `appleLoginBtn` carry no size or padding, so they need a box such as
 * `socialLoginbtn` beneath them.
 */
export const buttonStyles = StyleSheet.create({
  btn: { ...shape, backgroundColor: colors.primary },
  btnUnderLine: shape,
  btnPrimary: { ...button, backgroundColor: colors.secondary },
  btnSecondary: outlined,
  btnTernary: { ...button, backgroundColor: colors.customRed },
  btnDisabled: { ...button, backgroundColor: colors.stormColor },
  requestPaymentbtn: outlined,
  socialLoginbtn: { ...button, flexDirection: 'row' },
  googleLoginbtn: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.bgPrimary },
  appleLoginBtn: { backgroundColor: colors.black },
  StripeBtn: {
    ...centred,
    maxWidth: '100%',
    backgroundColor: '#635bff',
    borderRadius: 7.5,
    paddingVertical: 12,
    paddingHorizontal: 15,
    marginVertical: 10,
  },
  googleReviewBtn: {
    ...row,
    width: '100%',
    minHeight: 50,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.stormColor,
    borderRadius: 7.5,
    marginVertical: 10,
  },
  googleReviewBtnIconWrap: { ...centred, width: '25%', padding: 10 },
  googleReviewBtnTxtWrap: {
    ...centred,
    width: '75%',
    height: '100%',
    backgroundColor: colors.cerulean,
    borderTopRightRadius: 7,
    borderBottomRightRadius: 7,
  },
  labelBtnPrimary: {
    backgroundColor: colors.secondary,
    borderRadius: 40,
    paddingVertical: 6,
    paddingHorizontal: 10,
  },
  headerLinkvalePreviewBtn: {
    ...row,
    backgroundColor: colors.sungoldColor,
    borderRadius: 50,
    paddingVertical: 8,
    paddingHorizontal: 15,
    marginRight: 10,
  },
  customMeetBtn: {
    ...text('bodySemiBold', 'paraSizeTwo', 'white'),
    textAlign: 'center',
    backgroundColor: '#1a73e8',
    borderWidth: 1,
    borderColor: '#1a73e8',
    borderRadius: 4,
    paddingVertical: 16,
    paddingHorizontal: 10,
  },
  btnBlock: cell('100%'),
  btnHalf: cell('50%'),
  modalHalfbtn: { ...cell('48%'), margin: '1%' },
  btnNoMargin: { marginTop: 0, marginBottom: 0 },
  noBorderRadius: { borderRadius: 0 },

  btntxt: label('paraSizeOne', 'black'),
  btntxtSmall: label('paraSizeThree', 'black'),
  btntxtExtraSmall: label('paraSizeFour', 'black'),
  btntxtSmallWhite: label('paraSizeThree', 'white'),
  btnWhiteTxt: label('paraSizeOne', 'white'),
  btntxtSecondary: { ...label('paraSizeTwo', 'black'), fontFamily: fonts.bodyMedium },
  btntxtTernary: label('paraSizeOne', 'white'),
  requestPaymentbtnTxt: label('paraSizeThree', 'primary'),
  socialLoginBtntxt: { ...label('paraSizeOne', 'black'), marginLeft: 15 },
  googleLoginBtnTxt: label('paraSizeOne', 'fontColorTwo'),
  facebookLoginBtnTxt: label('paraSizeOne', 'white'),
  StripeBtnTxt: label('paraSizeFour', 'white'),
  InstaBtnTxt: label('paraSizeFour', 'black'),
  googleReviewBtnTxt: { ...label('paraSizeFour', 'white'), fontFamily: fonts.bodyRegular },
});
