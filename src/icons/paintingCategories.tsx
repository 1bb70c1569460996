/*
 * Draws the painting and drawing category icons. Several tools are drawn upright around a simple
 * axis and tilted by a group transform, which keeps their coordinates symmetrical; the rotation
 * acts on the points first and the translation after it. Shapes that close an open end or lie over
 * a shaft come later in the group.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';

/**
 * The can turns around 17.5, 17.5, the centre of the 35 grid. The spray dots at y -2 lie outside
 * the grid until then: 17.5, -2 lands at about 5.2, 5.2.
 */
export const MuralIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 35}>
    <G transform="translate(1.5 1.5) rotate(-45 17.5 17.5)">
      <Path
        d="M11.25 14.75c0-2.25 1.75-4 4-4h4.5c2.25 0 4 1.75 4 4V30a1.5 1.5 0 0 1-1.5 1.5h-9.5a1.5 1.5 0 0 1-1.5-1.5z"
        fill="#fff"
      />
      <Path d="M11.25 15h12.5M11.25 27.25h12.5" />
      <Rect x={14.75} y={6.75} width={5.5} height={4} rx={1} />
      <Path d="M17.5 3.5h.01M15.5.75h.01M19.5.75h.01M13.5-2h.01M17.5-2h.01M21.5-2h.01" strokeWidth={1.9} />
    </G>
  </Drawing>
);

/**
 * The eight short marks continue the canvas edges at x 7 and 23 and y 5.25 and 24.75, so they must
 * move with the rectangle.
 */
export const CanvasIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 30}>
    <Rect x={7} y={5.25} width={16} height={19.5} rx={1} />
    <Rect x={10.25} y={8.5} width={9.5} height={13} fill="#fff" stroke="none" />
    <Path d="M7 .9v1.6M23 .9v1.6M7 27.5v1.6M23 27.5v1.6M2.65 5.25h1.6M2.65 24.75h1.6M25.75 5.25h1.6M25.75 24.75h1.6" />
  </Drawing>
);

/**
 * The stroke-free triangle fills the upper part of the letter A and is drawn before the letters,
 * so that their thicker strokes cover its edges.
 */
export const SignwritingIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 35}>
    <Path d="M2.5 9.5h30M2.5 17.5h30M2.5 25.5h30" strokeWidth={0.75} />
    <Path d="m16.25 9.5-6.5 10h5.75z" stroke="none" />
    <G fill="none" strokeWidth={2}>
      <Path d="M4 24.5c1 1.25 2.25 1 3.25-.5l9.25-14.5-1.25 14.25c-.1 1.5.9 2 2 1.25M9.75 19.5h5.75" />
      <Path d="M27.25 19.25c-.75-2-4.5-2.25-6 1.25-1.25 3 .25 5 2 5 2 0 3.75-3 4.25-7.25l-.75 5c-.25 2.5 2 3 4 .75" />
    </G>
  </Drawing>
);

/**
 * The ellipse has no cx, which then counts as 0, the stick's axis. It closes the stick's end at y
 * -9.5.
 */
export const ChalkArtistIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 20}>
    <G transform="translate(10 10) rotate(-45)">
      <Path d="M-2.75-9.5V8.5l1.25 1h3l1.25-1V-9.5z" fill="none" />
      <Ellipse cy={-9.5} rx={2.75} ry={1.75} />
    </G>
    <Path d="M16 19H2" fill="none" />
  </Drawing>
);

/**
 * The tilt of -45 degrees brings the tip at y 17.25 to the lower right, near 27.2, 27.2.
 */
export const SketchArtistIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 30}>
    <G transform="translate(15 15) rotate(-45)">
      <Path d="M-3.5-14.5a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2V10L0 17.25-3.5 10z" fill="none" />
      <Path d="M-3.5-12.5h7v4h-7z" />
      <Path d="M-3.5 10h7M-.75 15 0 17.25.75 15" fill="none" />
    </G>
  </Drawing>
);

/**
 * The band comes last and is about 0.24 wider than the black holder on each side, so it wraps
 * around it.
 */
export const CaligraphyIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 25}>
    <G transform="translate(12.5 12.5) rotate(45)">
      <Path d="M0 15.25-3.25 8.5-2 3.5h4l1.25 5z" fill="none" />
      <Path d="M0 15v-5.25" fill="none" strokeWidth={1} />
      <Path d="M-2 3.5-1.25-14.25a1.25 1.25 0 0 1 2.5 0L2 3.5z" fill="#000" />
      <Path d="M-1.9-4.5-1.6-11.5h3.2l.3 7z" />
    </G>
  </Drawing>
);

/**
 * The shoulders start and end at y 25.25, which is the frame's lower edge (4.75 + 20.5).
 */
export const PortraitArtistIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 30}>
    <Rect x={6.5} y={4.75} width={17} height={20.5} rx={1} fill="none" />
    <Circle cx={15} cy={11.75} r={3.75} />
    <Path d="M8.5 25.25c0-4.5 2-7 6.5-7s6.5 2.5 6.5 7" fill="none" />
  </Drawing>
);

/**
 * Each handle is 5.5 wide and centred on a corner of the frame: 1.25 + 2.75 gives 4.
 */
export const IllustratorIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 512 512" unit={512 / 30}>
    <Path d="M4 4h22v22H4zM15 12v6M12 15h6" fill="none" />
    <Path d="M1.25 1.25h5.5v5.5h-5.5zM23.25 1.25h5.5v5.5h-5.5zM1.25 23.25h5.5v5.5h-5.5zM23.25 23.25h5.5v5.5h-5.5z" />
  </Drawing>
);
