import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { colors, fonts, growth } from '@/core/theme';

interface Props {
  label: string;
  style?: StyleProp<TextStyle>;
}

/** How long ago something was, in its own place at the end of a row. */
export const TimeAgo = ({ label, style }: Props) => (
  <Text maxFontSizeMultiplier={growth.inPlace} style={[styles.text, style]}>
    {label}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
    color: colors.bgTernary,
  },
});
