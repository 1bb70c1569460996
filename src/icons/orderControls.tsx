/*
 * Draws the icons beside order actions and notices. Most are one path handed to `Control`, which
 * sets the box, the line width and `hidden`, and falls back to the theme's `secondaryBlack` when
 * `filledColor` is null or undefined. `d` follows the spread in each of them, so a caller cannot
 * replace the path. The others use `Drawing` directly and get neither that fallback nor `hidden`.
 */
import { Path } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, type IconProps } from './Drawing';

/** What these mean stands beside them, or is their button's label. */
const Control = ({ d, ...props }: IconProps & { d: string }) => (
  <Drawing
    {...props}
    box="0 0 24 24"
    ink="lines"
    filledColor={props.filledColor ?? colors.secondaryBlack}
    hidden
  >
    <Path d={d} strokeWidth={1.8} />
  </Drawing>
);

/**
 * The arc stops short of a full turn at 17.6 6.3, which leaves room for the arrowhead's corner at
 * 20 7.5.
 */
export const RefreshIcon = (props: IconProps) => (
  <Control {...props} d="M20 12a8 8 0 1 1-2.4-5.7M20 3.5v4h-4" />
);

/**
 * The last stroke is only .01 long, so what shows is the dot made by its caps.
 */
export const WarningIcon = (props: IconProps) => (
  <Control {...props} d="M12 3.2 22 20.5H2zM12 9.7v5M12 17.5v.01" />
);

export const SpeechBubbleIcon = (props: IconProps) => (
  <Control
    {...props}
    d="M20.5 11.5a8 8 0 0 1-11.9 7L3.5 20l1.5-4.9a8 8 0 1 1 15.5-3.6zM8.5 11.5h.01M12.5 11.5h.01M16.5 11.5h.01"
  />
);

export const AttachIcon = (props: IconProps) => (
  <Control
    {...props}
    d="m20 11-8.2 8.2a5 5 0 0 1-7-7L13 4a3.3 3.3 0 0 1 4.7 4.7l-8.2 8.2a1.7 1.7 0 0 1-2.4-2.4l7.6-7.5"
  />
);

/**
 * The first line is the fold. It ends at 10.5 13.5, the same point as the outline's inner corner,
 * so the two must move together.
 */
export const SendIcon = (props: IconProps) => (
  <Control {...props} d="M21 3 10.5 13.5M21 3l-6.5 18-4-7.5L3 9.5z" />
);

export const FlagIcon = (props: IconProps) => <Control {...props} d="M5 21V4M5 4.5h13.5l-3 4.5 3 4.5H5" />;

/** Nothing more is taken here. */
export const MinusCircleIcon = (props: IconProps) => (
  <Control {...props} d="M12 3a9 9 0 1 0 0 18a9 9 0 1 0 0-18zM8 12h8" />
);

/**
 * The handle starts at 15 15, about 7.8 from the lens centre at 9.5 9.5. The radius is 7.5, so the
 * handle meets the rim without entering the lens.
 */
export const SearchIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 22 22" ink="lines">
    <Path d="M9.5 2a7.5 7.5 0 1 0 0 15a7.5 7.5 0 1 0 0-15zM15 15l5.25 5.25" strokeWidth={1.75} />
  </Drawing>
);

/** Leads through the app. */
export const SignpostIcon = (props: IconProps) => (
  <Control
    {...props}
    d="M12 1.500V4M12 10.250v3M12 19.500v3M3.500 4h13.500l3.500 3.125-3.500 3.125H3.500zM20.500 13.250H7l-3.500 3.125L7 19.500h13.500z"
  />
);

/** Beside what opens a choice. */
export const FunnelIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" ink="lines">
    <Path d="M2.5 3.5h15L11.75 10.5v6L8.25 14.5v-4z" />
  </Drawing>
);

export const DownTriangleIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 12 8" ink="solid">
    <Path d="M1.5 1h9a.6.6 0 0 1 .45 1L6.45 7.1a.6.6 0 0 1-.9 0L1.05 2a.6.6 0 0 1 .45-1z" />
  </Drawing>
);

/** An arrow that bounces off a handset lying down. */
export const MissedCallIcon = ({ width, height }: IconProps) => (
  <Drawing width={width} height={height} box="0 0 20 20" ink="solid" filledColor={colors.customRed}>
    <Path d="M10 10.5c4 0 7.3 1.3 9.2 3.2.8.8.8 1.9.1 2.7l-1.2 1.4c-.6.7-1.5.8-2.3.4l-2.3-1.2c-.7-.4-1-1-.9-1.8l.1-1.3a13 13 0 0 0-5.4 0l.1 1.3c.1.8-.2 1.4-.9 1.8l-2.3 1.2c-.8.4-1.7.3-2.3-.4L.7 16.4c-.7-.8-.7-1.9.1-2.7 1.9-1.9 5.2-3.2 9.2-3.2z" />
    <Path
      d="M3.5 5.5v-4h4M3.8 1.8l6.2 6 6.5-6.5"
      fill="none"
      stroke={colors.customRed}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Drawing>
);
