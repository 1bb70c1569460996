/*
 * Styles the card of a guided tour: a title, an explanation and a row of buttons aligned to the
 * right.
 */
import { StyleSheet } from 'react-native';

import { centred, row } from './boxes';
import { colors } from './colors';
import { text } from './text';

/**
 * Without a fill of its own, so `actionSecondaryBtn` shows the card behind it. The height is
 * fixed, while the width follows the label.
 */
const button = { ...centred, height: 50, borderRadius: 10, paddingHorizontal: 20 } as const;

/**
 * Only the letter spacing; font, size and colour come from the `text` spread before it.
 */
const label = { letterSpacing: 0.25 };

export const tourStyles = StyleSheet.create({
  ProductContentContainer: {
    backgroundColor: colors.white,
    borderRadius: 8,
    padding: 20,
    marginVertical: 12,
  },
  titleTxt: { ...text('headingBold', 'headingThree', 'fontColorTwo'), textAlign: 'center', marginBottom: 12 },
  titleInfoTxt: {
    ...text('bodyRegular', 'paraSizeThree', 'fontColorOne'),
    textAlign: 'center',
    marginBottom: 4,
  },
  actionBtnWrap: { ...row, justifyContent: 'flex-end', marginTop: 4 },
  actionPrimaryBtn: { ...button, backgroundColor: colors.primary },
  actionPrimaryBtnTxt: { ...text('bodySemiBold', 'paraSizeThree', 'white'), ...label },
  actionSecondaryBtn: button,
  actionSecondaryBtnTxt: { ...text('bodySemiBold', 'paraSizeThree', 'fontColorOne'), ...label },
});
