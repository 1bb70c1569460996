import { Text, useWindowDimensions, type TextProps } from 'react-native';

import { growth, headerStyles } from '@/core/theme';

interface Props extends TextProps {
  children: string;
  /** The width of all that stands beside it. */
  beside?: number;
  /** Its usual size. */
  most?: number;
}

const usual = headerStyles.pageHeadingText;
const LEAST = 20;

/** Of its size, on average. */
const LETTER = 0.56;

/** The size at which so many letters fill a line. */
const sizeFor = (letters: number, width: number) => width / (LETTER * letters);

/**
 * The title of a page. A long one is drawn smaller rather than cut off. Large text may take a second line, but grows
 * no further than its longest word has room.
 */
export function HeaderTitle({ children, beside = 40, most = usual.fontSize, style, ...text }: Props) {
  const room = useWindowDimensions().width - beside;
  const fontSize = Math.max(LEAST, Math.min(most, sizeFor(children.length, room)));
  const longest = Math.max(...children.split(' ').map((word) => word.length));
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      maxFontSizeMultiplier={Math.max(1, Math.min(growth.large, sizeFor(longest, room) / fontSize))}
      {...text}
      style={[usual, { fontSize, lineHeight: (fontSize * usual.lineHeight) / usual.fontSize }, style]}
    >
      {children}
    </Text>
  );
}
