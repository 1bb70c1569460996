/*
 * Draws one of a fixed set of outlines as an SVG, in one colour and without a fill. The paths are
 * laid out on a 24 by 24 grid, which the viewBox scales to the size asked for.
 */
import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

/**
 * The keys are the names that `of` accepts, so a new path is a new mark. A step of .01 comes out
 * as a dot, thanks to the round line caps.
 */
const drawings = {
  refresh: 'M20 12a8 8 0 1 1-2.4-5.7M20 3.5v4h-4',
  report: 'M12 3.2 22 20.5H2zM12 9.7v5M12 17.5v.01',
  support:
    'M20.5 11.5a8 8 0 0 1-11.9 7L3.5 20l1.5-4.9a8 8 0 1 1 15.5-3.6zM8.5 11.5h.01M12.5 11.5h.01M16.5 11.5h.01',
  attach: 'm20 11-8.2 8.2a5 5 0 0 1-7-7L13 4a3.3 3.3 0 0 1 4.7 4.7l-8.2 8.2a1.7 1.7 0 0 1-2.4-2.4l7.6-7.5',
  send: 'M21 3 10.5 13.5M21 3l-6.5 18-4-7.5L3 9.5z',
};

interface Props {
  of: keyof typeof drawings;
  /**
   * The stroke scales too: at 22 it is 1.8 × 22 / 24 = 1.65 wide.
   */
  size?: number;
}

/** The small line drawings of an order's own controls. What they mean stands beside them. */
export const Mark = ({ of, size = 22 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
    <Path
      d={drawings[of]}
      fill="none"
      stroke={colors.secondaryBlack}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
