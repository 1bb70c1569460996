import { colors } from './colors';
import { fonts } from './fonts';

const lineHeights = {
  headingOne: fonts.lineHeightHeadingOne,
  headingTwo: fonts.lineHeightHeadingTwo,
  headingThree: fonts.lineHeightHeadingThree,
  headingFour: fonts.lineHeightHeadingFour,
  paraSizeOne: fonts.lineHeightParaSizeOne,
  paraSizeTwo: fonts.lineHeightParaSizeTwo,
  paraSizeThree: fonts.lineHeightParaSizeThree,
  paraSizeFour: fonts.lineHeightParaSizeFour,
  paraSizeFive: fonts.lineHeightParaSizeFive,
  paraSizeSix: fonts.lineHeightParaSizeSix,
};

export type TextSize = keyof typeof lineHeights;
export type Color = keyof typeof colors;

type Family =
  'bodyRegular' | 'bodyMedium' | 'bodySemiBold' | 'bodyBold' | 'bodySecondaryFont' | 'headingBold';

/** A text style: one family, one size with its own line height, one colour, all named by their tokens. */
export function text(family: Family, size: TextSize, color: Color) {
  return {
    fontFamily: fonts[family],
    fontSize: fonts[size],
    lineHeight: lineHeights[size],
    color: colors[color],
  };
}

/** The same for inputs: a line height moves the text of a one-line input off its middle on iOS. */
export function inputText(size: TextSize, color: Color) {
  return { fontFamily: fonts.bodyRegular, fontSize: fonts[size], color: colors[color] };
}
