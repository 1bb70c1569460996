/*
 * Draws the category icons outside painting, plus a location pin, each on its own grid that unit
 * stretches to the box. Later shapes cover earlier ones, so the order of elements decides what is
 * seen. A part with fill="none" shows only its outline, while one without a fill of its own leaves
 * the colour to Drawing.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';

export const SculptureIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 30}>
    <Path
      d="M11.75 5.25a3.25 3.25 0 0 1 6.5 0c0 2-.75 3.3-1.75 4v1.5c3 .4 5 1.5 5.5 4.5l-2.5.5c-.4 1.5-1.25 2.25-2.5 2.5V20h-4v-1.75c-1.25-.25-2.1-1-2.5-2.5l-2.5-.5c.5-3 2.5-4.1 5.5-4.5v-1.5c-1-.7-1.75-2-1.75-4z"
      fill="none"
    />
    <Path d="M7.5 20h15v3.25h-15z" />
    <Path d="M9.5 23.25v5h11v-5M7.5 28.25h15" fill="none" />
  </Drawing>
);

/**
 * The body's upper edge follows the board's lower edges down to their shared corner at 12.5,
 * 14.75. The short, thick stroke at the end is the tassel, hanging below the cord at x 23.75.
 */
export const WorkshopIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 32 32" unit={32 / 25}>
    <Path d="m5.5 11.5 7 3.25 7-3.25v6.25c0 1.75-3 3.25-7 3.25s-7-1.5-7-3.25z" />
    <Path d="M12.5 3.5 24 9.1l-11.5 5.65L1 9.1zM23.75 9.25v6.5" fill="none" />
    <Path d="M23.75 17v1" strokeWidth={2.5} />
  </Drawing>
);

/**
 * The two filled tiles, upper right and lower left, have no stroke and come first, so that the
 * frame and the cross through 12.5, 12.5 cover their edges.
 */
export const MosaicArtistIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 25}>
    <Path d="M12.5 4h7a1.5 1.5 0 0 1 1.5 1.5v7h-8.5zM4 12.5h8.5V21h-7A1.5 1.5 0 0 1 4 19.5z" stroke="none" />
    <Rect x={4} y={4} width={17} height={17} rx={2} fill="none" strokeWidth={2} />
    <Path d="M12.5 4v17M4 12.5h17" strokeWidth={2} />
  </Drawing>
);

/**
 * The black star points up, down and sideways and lies over a first star whose points reach the
 * corners; the small circle then covers its middle.
 */
export const TattooArtistIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 30}>
    <Path d="M6 6l7 3.5h4L24 6l-3.5 7v4L24 24l-7-3.5h-4L6 24l3.5-7v-4z" />
    <Path
      d="m15 1 2.75 11.25L29 15l-11.25 2.75L15 29l-2.75-11.25L1 15l11.25-2.75z"
      fill="#000"
      strokeWidth={1}
    />
    <Circle cx={15} cy={15} r={2.75} stroke="none" />
  </Drawing>
);

/**
 * The tilted photo is drawn around its own origin, turned by 45 degrees and then moved to 17.75,
 * 12. The upright photo follows with an opaque white fill, which hides the part of the tilted one
 * behind it.
 */
export const PhotographerIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 30}>
    <G transform="translate(17.75 12) rotate(45)">
      <Rect x={-7} y={-8} width={14} height={17} rx={1} fill="#fff" />
      <Rect x={-4} y={-5} width={8} height={8} />
    </G>
    <Rect x={1.5} y={8} width={15} height={19} rx={1} fill="#fff" />
    <Rect x={4.5} y={11} width={9} height={9} />
    <Path d="M5.25 23.75h4M12.5 23.75h.01" />
  </Drawing>
);

/**
 * Brush head and handle share the edge at y -3.5. The turn by 45 degrees sends negative y to the
 * upper right, so the head, reaching to about -14, points there and the handle ends lower left.
 */
export const MakeUpArtistIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 25}>
    <G transform="translate(11.9 13.1) rotate(45)">
      <Path d="M-2-3.5C-2.5-6-5.5-8-4.75-12c.5-2.75 9-2.75 9.5 0C5.5-8 2.5-6 2-3.5z" fill="#000" />
      <Path d="M-2.25-3.5h4.5L2.5 1 1.25 13.75a1.25 1.25 0 0 1-2.5 0L-2.5 1z" />
    </G>
  </Drawing>
);

/**
 * Strokes 0.01 long show as round dots only with round line caps. The side straps end at x 5.25
 * and 24.75, exactly where the face is widest.
 */
export const BodyArtistIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 30}>
    <Path d="M12.75 2.75V1.25h4.5v1.5M5.25 11H3.5v4h1.75M24.75 11h1.75v4h-1.75" fill="none" />
    <Path
      d="M15 2.75c6 0 9.75 4 9.75 10.25 0 7.5-4 15.25-9.75 15.25S5.25 20.5 5.25 13C5.25 6.75 9 2.75 15 2.75z"
      fill="none"
    />
    <Ellipse cx={10.75} cy={13} rx={2.5} ry={1.9} />
    <Ellipse cx={19.25} cy={13} rx={2.5} ry={1.9} />
    <Path d="m15 14.75 1.25 2.5h-2.5z" fill="#292d32" stroke="#292d32" strokeWidth={0.5} />
    <Path d="M11.5 7h.01M15 7h.01M18.5 7h.01M12.5 21h.01M15 21h.01M17.5 21h.01M13.75 23.75h.01M16.25 23.75h.01" />
    <Path d="m9 18.5.75 2.5M21 18.5l-.75 2.5" strokeWidth={1.25} />
  </Drawing>
);

/**
 * Without a unit, the coordinates and stroke widths are written straight in the 500 box. The
 * body's outline reaches x 370.5 (358 plus half of 25) and the lens's starts at 367, so the two
 * touch.
 */
export const VideographerIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500">
    <Rect x={38} y={138} width={320} height={224} rx={36} fill="#fff" strokeWidth={25} />
    <Path d="M160 195v110l90-55z" strokeWidth={10} />
    <Path d="m372 216 80-44v156l-80-44z" strokeWidth={10} />
  </Drawing>
);

/**
 * The middle facet is filled first without a stroke; the facet lines drawn afterwards run along
 * its four edges.
 */
export const JewelleryIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 35}>
    <Path d="m17.5 7.5 5 7.5L17.5 29l-5-14z" stroke="none" />
    <Path
      d="M9.5 7.5h16l5 7.5-13 14-13-14zM4.5 15h26M9.5 7.5l3 7.5 5-7.5 5 7.5 3-7.5M12.5 15l5 14 5-14"
      fill="none"
    />
  </Drawing>
);

export const AvailableLocationIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 35}>
    <Path d="M17.5 4a10 10 0 0 1 10 10c0 5-3.4 9-8 15.6a2.45 2.45 0 0 1-4 0C10.9 23 7.5 19 7.5 14a10 10 0 0 1 10-10z" />
    <Path d="m13 14.25 3.25 3.1L22.25 11" fill="none" strokeWidth={2} />
  </Drawing>
);

/**
 * The order stacks the pot: the body comes before the rim, whose ellipse hides the body's straight
 * top at y 21.5 and the bottom of the puff. The white opening goes on last. The fills are fixed
 * here.
 */
export const MakeupIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 700 700" unit={700 / 35}>
    <Ellipse cx={17.5} cy={13} rx={7.5} ry={6.25} fill="#ebea6c" />
    <Path d="M14 14.25 17.5 9.75M17 15.5l3.5-4.5" stroke="#fff" strokeWidth={1.25} />
    <Path d="M8.75 21.5v2c0 1.9 3.9 3.5 8.75 3.5s8.75-1.6 8.75-3.5v-2z" fill="#eaea6e" />
    <Ellipse cx={17.5} cy={21.5} rx={8.75} ry={3.25} fill="#eaea6e" />
    <Ellipse cx={17.5} cy={21.5} rx={5} ry={1.4} fill="#fff" stroke="none" />
  </Drawing>
);
