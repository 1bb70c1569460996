import { StyleSheet, Text, type TextProps } from 'react-native';

import { fonts, growth } from '@/core/theme';

/**
 * A text in the middle. Its lines are about as long as each other, so that the last is never a single word, and
 * titles and the words of dialogs, which are large already, don't grow as much as other texts.
 */
export function CentredText({ style, ...text }: TextProps) {
  const { fontSize = 0 } = StyleSheet.flatten(style) ?? {};
  return (
    <Text
      textBreakStrategy="balanced"
      lineBreakStrategyIOS="push-out"
      maxFontSizeMultiplier={fontSize >= fonts.paraSizeTwo ? growth.large : undefined}
      {...text}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({
  // Browsers take it from the style.
  text: { textAlign: 'center', textWrap: 'balance' } as object,
});
