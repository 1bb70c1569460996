/*
 * Draws symbols as vector shapes inside Drawing, each in the coordinates of its own box. Props are
 * spread first, so the box and ink set here win over what a caller passes. Where filledColor is
 * set after the spread, as in QuellaryLogoIcon, a caller can't change it either.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';
import { letterQ, pointer, Star } from './shapes';

/**
 * The circle has radius 7.5 and a stroke of 1, so its outer edge just touches the 16 by 16 box; a
 * thicker stroke would be cut off.
 */
export const RemoteWorkIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" ink="lines">
    <Path
      d="M8 .5a7.5 7.5 0 1 0 0 15A7.5 7.5 0 1 0 8 .5zM.5 8h15M1.9 4q6.1 2.3 12.2 0M1.9 12q6.1-2.3 12.2 0M8 .5c-4.3 4.3-4.3 10.7 0 15 4.3-4.3 4.3-10.7 0-15z"
      strokeWidth={1}
    />
  </Drawing>
);

export const DotIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 256 256" ink="solid">
    <Circle cx={128} cy={128} r={48} opacity={0.2} />
    <Circle cx={128} cy={128} r={12} />
  </Drawing>
);

/**
 * The last path is only 0.01 long: it reads as a round hub of width 7 only with round line caps.
 */
export const ClockIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 50 50" ink="lines">
    <Circle cx={25} cy={25} r={22} strokeWidth={2} />
    <Path d="M25 25V9.5M25 25l-9 8" strokeWidth={3} />
    <Path d="M25 25h.01" strokeWidth={7} />
  </Drawing>
);

export const BellIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 23" ink="outline">
    <Path d="M4 8a6 6 0 0 1 12 0c0 6.5 3 8.5 3 8.5H1S4 14.5 4 8zM7.4 20.5a3 3 0 0 0 5.2 0" strokeWidth={2} />
  </Drawing>
);

/**
 * The ring is two half arcs, since one SVG arc can't end where it starts.
 */
export const CompleteCircleIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="outline">
    <Path d="M12 3a9 9 0 1 0 0 18a9 9 0 1 0 0-18zM8 12.25l2.75 2.65 5.25-5.65" strokeWidth={1.2} />
  </Drawing>
);

/**
 * The rectangle is centred on 58 58, the point of rotation, so it tilts in place. The letter and
 * pointer set no fill and don't take the rectangle's black.
 */
export const QuellaryLogoIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 116 116" ink="solid" filledColor="#EEF067">
    <Circle cx={58} cy={58} r={58} />
    <G transform="rotate(-7 58 58)">
      <Rect x={16} y={33} width={84} height={50} rx={4} fill="black" />
      <G x={28} y={39} scale={2.45}>
        <Path d={letterQ} />
      </G>
      <G x={68} y={44} scale={1.85}>
        <Path d={pointer} />
      </G>
    </G>
  </Drawing>
);

/** The same in one colour, for dark pictures. */
export const QuellaryMarkIcon = ({ filledColor, ...props }: IconProps) => (
  <Drawing {...props} box="0 0 60 50" ink="solid" filledColor={filledColor}>
    <G transform="rotate(-7 30 25)">
      <Rect x={2.5} y={7.5} width={55} height={35} rx={3} />
      <G fill="black">
        <G x={10} y={12} scale={1.7}>
          <Path d={letterQ} />
        </G>
        <G x={37} y={15} scale={1.3}>
          <Path d={pointer} />
        </G>
      </G>
    </G>
  </Drawing>
);

/**
 * Both tools are drawn upright around 0 0, then turned and moved to the centre. The point 0 14 of
 * the first lands near 5.1 24.9, at the lower left.
 */
export const ToolsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 30 30">
    <G strokeWidth={2} fill="#EEF067">
      <Path
        transform="translate(15 15) rotate(45)"
        d="M-2.25-6.1V14a2.25 2.25 0 0 0 4.5 0V-6.1A5.4 5.4 0 0 0 2.25-15.9v4.4a2.25 2.25 0 0 1-4.5 0v-4.4a5.4 5.4 0 0 0 0 9.8z"
      />
      <G transform="translate(15 15) rotate(-45)">
        <Path d="M-1.4 1.5v-15l1.4-2 1.4 2v15z" />
        <Rect x={-3.25} y={1.5} width={6.5} height={14} rx={2} />
      </G>
    </G>
  </Drawing>
);

/**
 * The paths use a 25 by 25 grid, and unit carries the ratio to the box: 800 / 25 = 32.
 */
export const AdditionalInfoIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 25} ink="lines" filledColor="#0c0310">
    <Path d="M21.15 12.15A9.75 9.75 0 1 1 13.2 3.9M20.5 1.25v6.5M17.25 4.5h6.5M11.5 13v5.5" />
    <Path d="M11.5 9.25h.01" strokeWidth={2} />
  </Drawing>
);

/** One of five in a rating. */
export const StarIcon = ({ filledColor, ...props }: IconProps) => (
  <Drawing {...props} box="0 0 1024 1024" ink="solid" filledColor={filledColor}>
    <Star x={512} y={552} r={440} stroke={filledColor} strokeWidth={70} strokeLinejoin="round" />
  </Drawing>
);
