import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { colors, fonts, growth } from '@/core/theme';

interface Props {
  count: number;
  style?: StyleProp<TextStyle>;
}

/** How many messages of an order nobody has read. The row says it, too. */
export const Unread = ({ count, style }: Props) => (
  <Text aria-hidden maxFontSizeMultiplier={growth.inPlace} style={[styles.count, style]}>
    {count}
  </Text>
);

const styles = StyleSheet.create({
  count: {
    minWidth: 20,
    paddingHorizontal: 3,
    borderRadius: 10,
    backgroundColor: colors.primary,
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeSix,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.white,
  },
});
