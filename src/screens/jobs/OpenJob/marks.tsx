/*
 * Draws line marks from path data. The viewBox stays the same while size sets width and height, so
 * shape and stroke scale together.
 */
import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

/**
 * Drawn on a grid of 22 by 22. A key added here becomes a valid kind.
 */
const shapes = {
  map: 'M2.5 5.5 8 3l6 2.5L19.5 3v13.5L14 19l-6-2.5L2.5 19zM8 3v13.5M14 5.5V19',
  list: 'M7.5 5h12M7.5 11h12M7.5 17h12M3 5h.01M3 11h.01M3 17h.01',
  funnel: 'M3 4h16l-6.2 7.4v5.1L9.2 18.5v-7.1z',
};

/** What the buttons of the list look like. */
export const Mark = ({ kind, size = 22 }: { kind: keyof typeof shapes; size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 22 22" aria-hidden>
    <Path
      d={shapes[kind]}
      fill="none"
      stroke={colors.secondaryBlack}
      strokeWidth={1.75}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
