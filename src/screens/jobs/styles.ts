import { StyleSheet } from 'react-native';

import { colors, fonts } from '@/core/theme';

const EDGE = 14;
const GAP = 8;

export const cardStyles = StyleSheet.create({
  card: {
    gap: GAP,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: EDGE,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.stormColor,
    backgroundColor: colors.white,
  },
  // What can be pressed reaches to the card's edge and halfway to what is next to it, so that no press is lost.
  upper: { margin: -EDGE, marginBottom: -GAP / 2, padding: EDGE, paddingBottom: GAP / 2 },
  lower: { margin: -EDGE, marginTop: -GAP / 2, padding: EDGE, paddingTop: GAP / 2 },
  facts: { gap: 2 },
  line: { flexDirection: 'row', gap: 12 },
  rest: { flex: 1 },
  title: {
    flex: 1,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeTwo,
    lineHeight: fonts.lineHeightParaSizeTwo,
    color: colors.black,
    textTransform: 'capitalize',
  },
  budget: {
    flexShrink: 0,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeTwo,
    color: colors.black,
  },
  about: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
    color: colors.fontColorOne,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  footText: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.bgTernary,
  },
});

/** Short words on a colour of their own: one text each, which costs a row least. */
export const chipStyles = StyleSheet.create({
  chip: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    borderRadius: 10,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFive,
    lineHeight: 20,
    color: colors.primary,
  },
  yellow: { backgroundColor: colors.secondary },
  green: { backgroundColor: colors.green, color: colors.white },
  mint: { backgroundColor: colors.mintColor },
  peach: { backgroundColor: colors.peachColor },
  grey: { backgroundColor: colors.bgPrimary },
});
