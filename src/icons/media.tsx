/*
 * Draws icons for calls, playback and attached media. The plain ones hand all their props to
 * `Drawing` and take its ink. The two orange ones pass on only width and height and name a fill or
 * stroke for every shape, so a colour given by the caller has no effect on them.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, line, type IconProps } from './Drawing';

/**
 * `z` takes the pen back to 2.5 13.5. The rest of the path starts there and draws the tray's lip:
 * 5.2 across, a dip 8.6 wide, and 5.2 more to the other wall at 21.5.
 */
export const TrayIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="lines">
    <Path d="M2.5 13.5 5.2 5.7a1.8 1.8 0 0 1 1.7-1.2h10.2a1.8 1.8 0 0 1 1.7 1.2l2.7 7.8v5a1.5 1.5 0 0 1-1.5 1.5H4a1.5 1.5 0 0 1-1.5-1.5zh5.2a4.3 4.3 0 0 0 8.6 0h5.2" />
  </Drawing>
);

/** For circles too small for `CloseIcon`. */
export const CrossIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 10 10" ink="lines">
    <Path d="m1.5 1.5 7 7m0-7-7 7" />
  </Drawing>
);

export const PauseIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid">
    <Path d="M6 4h4v16H6zM14 4h4v16h-4z" />
  </Drawing>
);

/**
 * The cone and both waves are symmetrical about y = 12, so a change above that line needs its
 * mirror below.
 */
export const LoudspeakerIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="lines">
    <Path d="M3.5 9v6h4l5 4.5v-15L7.5 9zM16 8.75a4.6 4.6 0 0 1 0 6.5M18.75 6a8.5 8.5 0 0 1 0 12" />
  </Drawing>
);

/** A microphone, crossed out. */
export const MuteIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="lines">
    <Path d="M9 8.5V12a3 3 0 0 0 4.9 2.3M15 11V6a3 3 0 0 0-5.8-1M5.75 11.5a6.25 6.25 0 0 0 10.4 4.7M18.25 11.5q0 1-.3 2M12 17.75V21M8.5 21h7M3.5 3.5l17 17" />
  </Drawing>
);

/**
 * `flatMap` makes one list of nine circles, so the key needs both coordinates; `x` alone would
 * repeat in every row.
 */
export const KeypadIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid">
    {[5, 12, 19].flatMap((y) => [5, 12, 19].map((x) => <Circle key={`${x} ${y}`} cx={x} cy={y} r={2} />))}
  </Drawing>
);

/**
 * The head ends at y = 12 and the shoulders start at 14. That gap keeps the two solid shapes
 * apart.
 */
export const PersonIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid">
    <Circle cx={12} cy={7} r={5} />
    <Path d="M2.5 22c0-5.2 3.8-8 9.5-8s9.5 2.8 9.5 8z" />
  </Drawing>
);

/**
 * Shared by the page and the clapperboard below. It is a literal, while their white comes from the
 * theme.
 */
const ORANGE = '#F08A24';

/** An orange page with a musical note. */
export const AudioFileIcon = ({ width, height }: IconProps) => (
  <Drawing width={width} height={height} box="0 0 24 24" ink="solid">
    <Path
      d="M5 1.5h9.5L20 7v14a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 21V2.5a1 1 0 0 1 1-1z"
      fill={ORANGE}
    />
    <Path d="M14.5 1.5V6a1 1 0 0 0 1 1H20z" fill={colors.white} opacity={0.5} />
    <Path
      d="M10.25 17.25a1.75 1.5 0 1 1-1-1.35V10.5l6-1.25v6.75a1.75 1.5 0 1 1-1-1.35v-3.1l-4 .8z"
      fill={colors.white}
    />
  </Drawing>
);

/** An orange clapperboard with a play triangle. */
export const ClapperboardIcon = ({ width, height }: IconProps) => (
  <Drawing width={width} height={height} box="0 0 24 24" ink="solid">
    <Rect x={2} y={9} width={20} height={12.5} rx={1.5} fill={ORANGE} />
    <Path d="m2 7.25 19.25-4.75.85 3.4L2.85 10.65z" fill={ORANGE} />
    <Path d="m6 6.25 2.6 2.6M11 5l2.6 2.6M16 3.8l2.6 2.6" {...line} fill="none" stroke={colors.white} />
    <Path d="M10 12.25v6l5-3z" fill={colors.white} />
  </Drawing>
);
