/*
 * Draws the icons for things a user can do, such as close, copy, share or download, each as one
 * `Drawing`. The caller's props are spread first, so size and `filledColor` come from the screen
 * while box, unit and ink stay fixed here. The ink decides what a missing colour does: lines turn
 * black, but an outline isn't drawn at all. Where a `unit` is given, paths are written in units of
 * that size and not in those of the box.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';
import { Bin, cog } from './shapes';

export const CloseIconOutlined = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="lines">
    <Path d="m6 6 12 12m0-12L6 18" />
  </Drawing>
);

/**
 * One component under two names, so a change to the cross shows under both.
 */
export { CloseIconOutlined as CloseIconOutline };

/**
 * The shift of 1 is counted in drawing units, so it moves the bin by 17 / 20 = 0.85 of the box.
 */
export const BinIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 17" unit={17 / 20} ink="outline">
    <G x={1}>
      <Bin />
    </G>
  </Drawing>
);

export const PencilIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" ink="lines">
    <Path d="m2.75 17.25 1-4.1L13.8 3.1a1.5 1.5 0 0 1 2.1 0l1 1a1.5 1.5 0 0 1 0 2.1L6.85 16.25zM11.9 5l3.1 3.1" />
  </Drawing>
);

/** An open hand, for what can be dragged. */
export const HandIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" ink="lines">
    <Path d="M6.5 11.8V4.75a1.25 1.25 0 0 1 2.5 0V9M9 9V3.25a1.25 1.25 0 0 1 2.5 0V9M11.5 9V4a1.25 1.25 0 0 1 2.5 0v5.5M14 9.5v-3a1.25 1.25 0 0 1 2.5 0V12c0 4-2.2 6.75-5.75 6.75-3 0-4.3-1.4-5.5-3.6l-2.1-3.5a1.3 1.3 0 0 1 2.2-1.4z" />
  </Drawing>
);

/** Six dots, by which a row is held while it is dragged. */
export const GripIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" ink="solid">
    {[3.5, 10, 16.5].map((y) => [6.75, 13.25].map((x) => <Circle key={`${x} ${y}`} cx={x} cy={y} r={1.6} />))}
  </Drawing>
);

/**
 * The shutter and the label are open at the edge. They stop at 2.5 and 17.5, within the thick line
 * of the body at 2.25 and 17.75, so no gap shows.
 */
export const DiskIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" ink="lines">
    <Path d="M3.75 2.25h10l4 4v10a1.5 1.5 0 0 1-1.5 1.5H3.75a1.5 1.5 0 0 1-1.5-1.5v-12.5a1.5 1.5 0 0 1 1.5-1.5zM6 2.5v4.25h7V2.5M5.5 17.5v-6h9v6" />
  </Drawing>
);

/**
 * Both the cog and the tick need a `filledColor` to be seen.
 */
export const DefaultIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 20} ink="outline">
    <Path d={cog} />
    <Path d="m7.1 10.3 2.1 2 3.8-4.2" />
  </Drawing>
);

/**
 * The two strokes are the same path with x and y swapped, so change them together. At 28 / 20 =
 * 1.4 to the unit, a line of 1.5 is 2.1 wide in the box.
 */
export const CropperIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 28 28" unit={28 / 20} ink="lines">
    <Path d="M5 1v12a2 2 0 0 0 2 2h12M1 5h12a2 2 0 0 1 2 2v12" />
  </Drawing>
);

export const ThreeDotsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" ink="solid">
    <Circle cx={8} cy={2.8} r={1.4} />
    <Circle cx={8} cy={8} r={1.4} />
    <Circle cx={8} cy={13.2} r={1.4} />
  </Drawing>
);

/**
 * The box begins at 64, 64, and `Drawing` shifts the group there, so the sheets count from 0 to
 * 18. Nothing is filled, so the rear sheet is left open where the front one lies; a full outline
 * would show through.
 */
export const CopyIcon = (props: IconProps) => (
  <Drawing {...props} box="64 64 896 896" unit={896 / 18} ink="lines" hidden>
    <Rect x={6} y={6} width={11} height={11} rx={2} />
    <Path d="M3.5 12H3a2 2 0 0 1-2-2V3a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2v.5" />
  </Drawing>
);

/**
 * The frame leaves its upper right corner open for the arrow.
 */
export const ExternalLinkIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" ink="lines">
    <Path d="M6.5 3H3.75a2 2 0 0 0-2 2v7.25a2 2 0 0 0 2 2H11a2 2 0 0 0 2-2V9.5M9.75 1.5h4.75v4.75M14.25 1.75 7.5 8.5" />
  </Drawing>
);

export const ShareIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" ink="lines">
    <Path d="M10 12.5V1.75M6 5.5l4-3.75 4 3.75M5.5 8.75H4a1.5 1.5 0 0 0-1.5 1.5v6.5a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5v-6.5a1.5 1.5 0 0 0-1.5-1.5h-1.5" />
  </Drawing>
);

export const DownloadIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 20} ink="lines">
    <Path d="M10 1.75v10.5M5.75 8.25 10 12.5l4.25-4.25M1.75 12.5v3.75a2 2 0 0 0 2 2h12.5a2 2 0 0 0 2-2V12.5" />
  </Drawing>
);

export const PlayIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid">
    <Path d="M6.5 5.2a2.2 2.2 0 0 1 3.4-1.85l10.4 6.8a2.2 2.2 0 0 1 0 3.7l-10.4 6.8a2.2 2.2 0 0 1-3.4-1.85z" />
  </Drawing>
);

/**
 * At 1.6 to the unit the box is 10 units high. The falling arrow has half the opacity, so a single
 * colour gives two shades.
 */
export const CurrencyConversionIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 21 16" unit={1.6} ink="outline">
    <Path d="M3.5 9V1.2M.9 3.8l2.6-2.6 2.6 2.6" />
    <Path d="M9.6 1v7.8M7 6.2l2.6 2.6 2.6-2.6" opacity={0.5} />
  </Drawing>
);

/**
 * Each arrow is a single stroke with one barb: the upper one turns back at 14, the lower one at 2.
 */
export const TwoWayArrowsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" ink="lines">
    <Path d="M1.500 5.250h12.500L10.750 2M14.500 10.750H2L5.250 14" />
  </Drawing>
);

/**
 * The width on the path replaces the 1.5 that the group hands down.
 */
export const BrokenLinkIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="lines">
    <Path
      d="M9 6.5H6.5a5.5 5.5 0 0 0 0 11H9M15 6.5h2.5a5.5 5.5 0 0 1 0 11H15M12 2.5v4M12 17.5v4"
      strokeWidth={2}
    />
  </Drawing>
);
