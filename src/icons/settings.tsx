/*
 * Draws the settings icons in one dark and one yellow tone. Some go through Drawing; the others
 * build their own Svg and spread the caller's props last, so that these can replace the viewBox or
 * the colours on the root. Those scale a group of about 20 units up to the box themselves.
 */
import { Circle, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { Drawing, line, type IconProps } from './Drawing';
import { Bin, Star, tag } from './shapes';

const ink = '#010002';
const lemon = '#eef067';

/**
 * The body is symmetrical around x 0, so a group's x alone places it.
 */
const figure =
  'M-2.6 6.9a2.6 2.6 0 0 1 5.2 0v2.3a1 1 0 0 1-1 1v3.7a.6.6 0 0 1-.6.6h-2a.6.6 0 0 1-.6-.6v-3.7a1 1 0 0 1-1-1z';

/**
 * The middle figure, x 10, comes last so that it lies over its neighbours, and the same test gives
 * it the yellow fill. The x values also serve as keys and must differ.
 */
export const ProfileVisibilityIcon = (root: SvgProps) => (
  <Svg viewBox="0 0 804.93 631.1" {...root}>
    <G scale={804.93 / 20} {...line} strokeWidth={1.2} stroke={ink}>
      {[3.4, 16.6, 10].map((x) => (
        <G key={x} x={x} fill={x === 10 ? lemon : '#fff'}>
          <Circle cy={2.4} r={1.8} />
          <Path d={figure} />
        </G>
      ))}
    </G>
  </Svg>
);

export const ChangePasswordIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 346 346" unit={346 / 20}>
    <Path d="M4.5 9V5.5a4 4 0 0 1 8 0V9" fill="none" stroke={ink} />
    <Rect x={1} y={8} width={15} height={11.25} rx={2} fill={ink} stroke={ink} />
    <Rect x={6.5} y={11.5} width={12.75} height={5} rx={2.5} fill={lemon} stroke={ink} />
    <Path d="M9.7 14h.01m3.1 0h.01m3.1 0h.01" stroke={ink} />
  </Drawing>
);

/**
 * The stroke is divided by the scale, so it ends up 50 box units wide, or about 1.58 in the bin's
 * own units.
 */
export const DeleteAccountIcon = (root: SvgProps) => (
  <Svg viewBox="0 0 533.3333 633.3333" {...root}>
    <G scale={633.3333 / 20} {...line} strokeWidth={50 / (633.3333 / 20)} stroke={ink} fill={lemon}>
      <Bin />
    </G>
  </Svg>
);

/**
 * The star and the hole set no fill, so they take the root's, black unless the caller passes
 * another.
 */
export const MembershipPortalIcon = (root: SvgProps) => (
  <Svg viewBox="0 0 232.8204 232.8404" fill="#000" stroke="#000" {...root}>
    <G scale={232.8404 / 20} {...line}>
      <Path d={tag} fill={lemon} />
      <Circle cx={5.5} cy={5.5} r={0.75} />
      <Star x={10.8} y={11} r={2.4} strokeWidth={0.75} />
    </G>
  </Svg>
);

/**
 * The grid is about 16.2 wide, which puts the bell's axis at x 8.1.
 */
export const NotificationIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 584.8263 720.6724" unit={720.6724 / 20}>
    <Path d="M8.1 2.6c-3.3 0-5.2 2.4-5.2 5.6 0 3.3-.8 4.9-2 6.6h14.4c-1.2-1.7-2-3.3-2-6.6 0-3.2-1.9-5.6-5.2-5.6z" />
    <Path d="M8.1 1.3v.6" strokeWidth={2.4} />
    <Path d="M5.8 17a2.3 2.3 0 0 0 4.6 0" fill="none" />
  </Drawing>
);
