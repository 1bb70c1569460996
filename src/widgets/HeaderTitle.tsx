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

/** Of its size, on average. */
const LETTER = 0.56;

/** The title of a page. A long one is drawn smaller rather than cut off, and large text may take a second line. */
export function HeaderTitle({ children, beside = 40, most = usual.fontSize, style, ...text }: Props) {
  const { width } = useWindowDimensions();
  const fontSize = Math.max(20, Math.min(most, (width - beside) / (LETTER * children.length)));
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      maxFontSizeMultiplier={growth.large}
      {...text}
      style={[usual, { fontSize, lineHeight: (fontSize * usual.lineHeight) / usual.fontSize }, style]}
    >
      {children}
    </Text>
  );
}
