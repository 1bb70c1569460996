import { StyleSheet, Text, type TextProps } from 'react-native';

import { growth } from '@/core/theme';

/**
 * A text in the middle: a title, or a few words in a dialog. Its lines are about as long as each other, so that the
 * last is never a single word.
 */
export const CentredText = ({ style, ...text }: TextProps) => (
  <Text
    textBreakStrategy="balanced"
    lineBreakStrategyIOS="push-out"
    maxFontSizeMultiplier={growth.large}
    {...text}
    style={[styles.text, style]}
  />
);

const styles = StyleSheet.create({
  // Browsers take it from the style.
  text: { textAlign: 'center', textWrap: 'balance' } as object,
});
