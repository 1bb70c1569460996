import { Text, useWindowDimensions, type TextProps } from 'react-native';

import { growthOfTitle, headerStyles, sizeOfTitle } from '@/core/theme';

interface Props extends TextProps {
  children: string;
  /** The width of all that stands beside it. */
  beside?: number;
  /** Its usual size. */
  most?: number;
}

const usual = headerStyles.pageHeadingText;
const LEAST = 20;

const lengthOf = (words: string[]) => words.join(' ').length;

/** How many letters it has where two lines part the title best. */
function longerLine(title: string) {
  const words = title.split(' ');
  return Math.min(...words.map((_, at) => Math.max(lengthOf(words.slice(0, at)), lengthOf(words.slice(at)))));
}

/**
 * The title of a page. A long one is drawn smaller rather than cut off. Large text may take a second line, but grows
 * no further than these two have room.
 */
export function HeaderTitle({ children, beside = 40, most = usual.fontSize, style, ...text }: Props) {
  const width = useWindowDimensions().width - beside;
  const fontSize = Math.max(LEAST, Math.min(most, sizeOfTitle(children.length, width)));
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      maxFontSizeMultiplier={growthOfTitle(longerLine(children), { size: fontSize, width })}
      {...text}
      style={[usual, { fontSize, lineHeight: (fontSize * usual.lineHeight) / usual.fontSize }, style]}
    >
      {children}
    </Text>
  );
}
