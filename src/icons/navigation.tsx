/*
 * Draws the arrows and the device icons. Each is a single path, so a translucent colour stays even
 * where its parts meet.
 */
import { Path } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, type IconProps } from './Drawing';

/**
 * The colour follows the spread, so a caller's `filledColor` is replaced.
 */
export const BackIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 12" unit={16 / 22} ink="lines" filledColor={colors.secondaryBlack}>
    <Path d="M20.5 8.25h-19M8 1.5 1.25 8.25 8 15" />
  </Drawing>
);

/**
 * `icons.test.tsx` expects this arrow to have no stroke when no colour is passed, so a caller who
 * wants to see it must give one.
 */
export const LeftArrow = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" unit={16 / 12} ink="outline">
    <Path d="M11 6H1.25M5.25 1.9 1.1 6l4.15 4.1" strokeWidth={1.2} />
  </Drawing>
);

export const RightArrow = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" unit={16 / 12} ink="outline">
    <Path d="M1 6h9.75M6.75 1.9 10.9 6l-4.15 4.1" strokeWidth={1.2} />
  </Drawing>
);

export const DesktopIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 22} ink="lines">
    <Path d="M3 2.5h16a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM11 15.5v4M6.5 19.5h9" />
  </Drawing>
);

export const MobileIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 22} ink="lines">
    <Path d="M7.5 1h7a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2h-7a2 2 0 0 1-2-2V3a2 2 0 0 1 2-2zM9.75 17.75h2.5" />
  </Drawing>
);
