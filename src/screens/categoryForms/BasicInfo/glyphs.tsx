import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

/** Stands before the text of a field. */
const Glyph = ({ children }: { children: ReactNode }) => (
  <Svg
    width={20}
    height={20}
    viewBox="0 0 20 20"
    fill="none"
    stroke={colors.fontColorTwo}
    strokeWidth={1.6}
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden
    style={styles.glyph}
  >
    {children}
  </Svg>
);

export const PersonGlyph = () => (
  <Glyph>
    <Circle cx={10} cy={6} r={4} />
    <Path d="M2.5 18c0-3.6 3-5.5 7.5-5.5s7.5 1.9 7.5 5.5" />
  </Glyph>
);

export const InstagramGlyph = () => (
  <Glyph>
    <Rect x={2} y={2} width={16} height={16} rx={4.5} />
    <Circle cx={10} cy={10} r={3.6} />
    <Path d="M14.4 5.6h.01" />
  </Glyph>
);

export const FacebookGlyph = () => (
  <Glyph>
    <Path d="M13.5 2.5h-1.6c-2 0-3.2 1.3-3.2 3.3V18M5.8 9.5h6.8" />
  </Glyph>
);

const styles = StyleSheet.create({ glyph: { marginHorizontal: 10 } });
