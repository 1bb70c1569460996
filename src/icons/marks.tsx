/*
 * Draws single marks and badges, each one `Drawing` with one or two shapes. Some boxes are far
 * larger than the drawing or start at 64 64; there `unit` brings the coordinates down to a small
 * grid, such as 25 across.
 */
import { Circle, Path } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';
import { letterQ } from './shapes';

export const QuietOTPIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 448 512" unit={32} ink="solid">
    <Path d={letterQ} />
  </Drawing>
);

/**
 * The dot and the stem lie inside the disc's path, and the even-odd rule cuts them out, so the
 * background shows through them. `filledColor` follows the spread and replaces the caller's.
 */
export const InfoIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid" filledColor="black">
    <Path
      fillRule="evenodd"
      d="M12 1a11 11 0 1 0 0 22a11 11 0 1 0 0-22zM12 5.7a1.4 1.4 0 1 1 0 2.8a1.4 1.4 0 1 1 0-2.8zM12 10a1.2 1.2 0 0 1 1.2 1.2v5.6a1.2 1.2 0 0 1-2.4 0v-5.6A1.2 1.2 0 0 1 12 10z"
    />
  </Drawing>
);

/** One path, so that a colour with opacity is even. */
export const InfoIconOutlined = (props: IconProps) => (
  <Drawing {...props} box="64 64 896 896" unit={896 / 16} ink="lines" hidden>
    <Path d="M8 .9a7.1 7.1 0 1 0 0 14.2A7.1 7.1 0 1 0 8 .9zM8 7.5v3.75M8 4.75v.01" />
  </Drawing>
);

/**
 * The ten corners lie 36 degrees apart on a circle of radius 21 around 25 26. Neighbours are about
 * 13 apart, less than the 16 across an arc of radius 8, so each arc fits and bulges outwards.
 */
export const BadgeCheckFilledIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 50 52">
    <Path
      d="M25 5A8 8 0 0 1 37.34 9.01A8 8 0 0 1 44.97 19.51A8 8 0 0 1 44.97 32.49A8 8 0 0 1 37.34 42.99A8 8 0 0 1 25 47A8 8 0 0 1 12.66 42.99A8 8 0 0 1 5.03 32.49A8 8 0 0 1 5.03 19.51A8 8 0 0 1 12.66 9.01A8 8 0 0 1 25 5z"
      fill="#B7E5AC"
      stroke="black"
    />
    <Path d="m15.5 26.75 6.5 6.25 12.5-13.5" fill="none" stroke="black" strokeWidth={3.5} />
  </Drawing>
);

export const CircleIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid">
    <Circle cx={12} cy={12} r={12} />
  </Drawing>
);

/**
 * The open arc has its centre near 10.25 12.5, where the hands meet, and the three dashes stand in
 * its gap.
 */
export const WatchReviewIcon = (props: IconProps) => (
  <Drawing {...props} box="64 64 896 896" unit={896 / 25} ink="lines">
    <Path d="M17 6.5a9 9 0 1 0 0 12M10.25 7.25v5.25l3.5 2.25M19.5 8.5h4M20.5 12.5h3M19.5 16.5h4" />
  </Drawing>
);

/**
 * A radius of 4 with a stroke of 2.5 gives a ring from 2.75 to 5.25.
 */
export const ListStyleSvg = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" ink="lines" filledColor="black">
    <Circle cx={8} cy={8} r={4} strokeWidth={2.5} />
  </Drawing>
);

export const LastLoginIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="lines">
    <Path d="M8 3.9a9 9 0 1 1 0 16.2M1.5 12H14M10 8l4 4-4 4" />
  </Drawing>
);
