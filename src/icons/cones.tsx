/*
 * Draws four cones, each on a grid of 24 units whatever its box measures; `unit` makes up the
 * difference.
 */
import { Ellipse, Path } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';

/**
 * Without a `filledColor` neither line is drawn.
 */
export const ConeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="outline">
    <Path d="M3.9 17.4 12 2l8.1 15.4" />
    <Ellipse cx={12} cy={18.75} rx={8.5} ry={3.25} />
  </Drawing>
);

export const ConeIconTwo = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" unit={16 / 24} ink="lines">
    <Path d="M12 2 3.5 21.5h17zM11.25 9.5l-3.25 7.5" />
  </Drawing>
);

export const ConeThreeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" unit={20 / 24} ink="solid">
    <Path d="M10.9 2h2.2a.8.8 0 0 1 .8.6l1 3.65H9.1l1-3.65a.8.8 0 0 1 .8-.6zM8.6 8h6.8l1.25 4.5h-9.3zM6.9 14.25h10.2L18.7 20H5.3zM2.25 19.5h19.5a1.25 1.25 0 0 1 0 2.5H2.25a1.25 1.25 0 0 1 0-2.5z" />
  </Drawing>
);

/**
 * The lines ink colours strokes only, so the cloud repeats the colour as its fill, with the same
 * fallback to black. The dots below are strokes 0.01 long, which show only because the line has
 * round ends.
 */
export const ConeFourIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 48 48" unit={2} ink="lines">
    <Path d="M8.75 8 4 17.25c0 1.25 3.6 2.25 8 2.25s8-1 8-2.25L15.25 8" />
    <Path
      d="M8.5 9a2.25 2.25 0 0 1-.25-4.5 3.8 3.8 0 0 1 7.5 0A2.25 2.25 0 0 1 15.5 9a2.2 2.2 0 0 1-3.5.4A2.2 2.2 0 0 1 8.5 9z"
      fill={props.filledColor ?? 'black'}
      strokeWidth={1}
    />
    <Path d="M2.5 22.5h.01M7.25 22.5h.01M12 22.5h.01M16.75 22.5h.01M21.5 22.5h.01" />
  </Drawing>
);
