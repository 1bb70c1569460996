/*
 * Draws the small controls: close, check, arrows, plus, hearts and bookmarks. Some go through
 * `Drawing`; others build their own `Svg`, several of them so that the caller's other properties
 * reach the root. Where those are spread last they can replace what is set before them.
 */
import { G, Path, Svg, type SvgProps, Circle } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, line, type IconProps } from './Drawing';
import { heart } from './shapes';

/**
 * At 0.8 the box is 30 units wide, so the circle is centred on 15.
 */
export const CloseIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={0.8} ink="lines">
    <Circle cx={15} cy={15} r={12} />
    <Path d="m11 11 8 8m0-8-8 8" />
  </Drawing>
);

/**
 * Disc and tick are one path, and `evenodd` turns the tick into a hole that shows what lies
 * behind.
 */
export const CheckFilledRoundIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid">
    <Path
      fillRule="evenodd"
      d="M12 2a10 10 0 1 0 0 20a10 10 0 1 0 0-20zM8 11.8l2.6 2.5 5.4-5.9a.9.9 0 0 1 1.35 1.2l-6 6.6a.9.9 0 0 1-1.3.05l-3.3-3.2a.9.9 0 0 1 1.25-1.25z"
    />
  </Drawing>
);

/**
 * The default colour also applies when `RightIcon` is given none, since undefined is passed on.
 */
const chevron = (colour: string = colors.IconOutlineColor) => (
  <Path d="m1.5 1.5 7 6.94-7 6.94" {...line} strokeWidth={1.9} fill="none" stroke={colour} />
);

export const RightIcon = ({ width, height, filledColor }: IconProps) => (
  <Svg width={width} height={height} viewBox="0 0 10.04 16.881">
    {chevron(filledColor)}
  </Svg>
);

/** Turned as a whole, so that it is as large as `RightIcon` and takes the same room in its row. */
export const DownIcon = ({ width, height }: IconProps) => (
  <Svg width={width} height={height} viewBox="0 0 10.04 16.881" style={{ transform: [{ rotate: '90deg' }] }}>
    {chevron()}
  </Svg>
);

export const PlusIcon = ({ width = 20, height = 20, ...root }: SvgProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" {...root}>
    <Path d="M19 12.998h-6v6h-2v-6H5v-2h6v-6h2v6h6z" fill="#000000" />
  </Svg>
);

/**
 * The hearts take `filledColor` out of the props, so it colours the path and isn't passed to the
 * root.
 */
type HeartProps = SvgProps & { filledColor?: string };

export const HeartIconFilled = ({ filledColor, ...root }: HeartProps) => (
  <Svg viewBox="0 0 36 33" {...root}>
    <Path d={heart} {...line} strokeWidth={2.25} fill={filledColor} stroke={filledColor} />
  </Svg>
);

/**
 * This box is 36 high and that of the filled heart 33; the shift of 1.5 centres the same shape in
 * it.
 */
export const HeartIconOutline = ({ filledColor, ...root }: HeartProps) => (
  <Svg viewBox="0 0 36 36" {...root}>
    <G y={1.5}>
      <Path d={heart} {...line} strokeWidth={2.25} fill="none" stroke={filledColor} />
    </G>
  </Svg>
);

/** Shapes, not lines, so that a fill given to the root colours it. */
export const BookMarkOutlineIcon = (root: SvgProps) => (
  <Svg {...root} viewBox="0 0 24 24">
    <Path
      fillRule="evenodd"
      d="M7.5 2.25A2.5 2.5 0 0 0 5 4.75V21a.75.75 0 0 0 1.17.62L12 17.66l5.83 3.96A.75.75 0 0 0 19 21V4.75a2.5 2.5 0 0 0-2.5-2.5zm0 1.5a1 1 0 0 0-1 1v14.83l5.08-3.45a.75.75 0 0 1 .84 0l5.08 3.45V4.75a1 1 0 0 0-1-1z"
    />
  </Svg>
);

interface BookMarkProps extends IconProps {
  /**
   * Left out, the bookmark has no border.
   */
  OutlineColor?: string;
}

/**
 * At 256 / 30 to the unit, the border of 1.5 is 12.8 wide in the box.
 */
export const BookMarkFilledIcon = ({ width, height, filledColor, OutlineColor }: BookMarkProps) => (
  <Svg width={width} height={height} viewBox="0 0 256 256">
    <G scale={256 / 30}>
      <Path
        d="M8 5.5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v21l-7-4.8-7 4.8z"
        {...line}
        fill={filledColor}
        stroke={OutlineColor}
      />
    </G>
  </Svg>
);
