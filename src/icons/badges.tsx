/*
 * Draws the badges for a member's standing in solid black. `filledColor` is set after the caller's
 * props, so a screen chooses the size but not the colour. White details are painted last, over the
 * black shapes.
 */
import { G, Path } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';
import { Star } from './shapes';

/**
 * The grid is 21 units wide at 2 to the unit. The strokes thicken the hands and form the fingers.
 */
export const NewMemberBadge = (props: IconProps) => (
  <Drawing {...props} box="0 0 42 42" unit={2} ink="solid" filledColor="black">
    <Path d="M0 5h2.6v9H0zM18.4 5H21v9h-2.6z" />
    <G stroke="black" strokeWidth={0.6} strokeLinejoin="round">
      <Path d="M12.3 5.3h3.3l1.6 1.1V12l-4.5-3.8-3.1 2.6-1.4-1.6z" />
      <Path d="M3.8 6.4 5.4 5.3h5L6.9 8.6v1l2.2 2.5 3.6-2.4 2 1.7-4 5.2-4.3-3.8H3.8z" />
    </G>
    <Path
      d="m12.5 11 3.7 3M11.5 12l3 3.5M10 12.5l2.6 4"
      stroke="black"
      strokeWidth={2}
      strokeLinecap="round"
    />
  </Drawing>
);

/**
 * The row of small stars just fits the box of 33: the last one ends at 29 + 3.9 = 32.9.
 */
export const TopRatedBadge = (props: IconProps) => (
  <Drawing {...props} box="0 0 33 27" ink="solid" filledColor="black">
    <Star x={16.5} y={9.8} r={9.6} />
    {[4, 12.33, 20.67, 29].map((x) => (
      <Star key={x} x={x} y={23} r={3.9} />
    ))}
  </Drawing>
);

/**
 * The handles are strokes with no fill, or the solid ink would close them.
 */
export const CompleteFirstJobBadge = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid" filledColor="black">
    <Path d="M7 2h10a1 1 0 0 1 1 1v6a6 6 0 0 1-12 0V3a1 1 0 0 1 1-1zM10.75 14h2.5v4h-2.5zM7 22a1 1 0 0 1-1-1c0-2 1.5-3.25 3.5-3.25h5c2 0 3.5 1.25 3.5 3.25a1 1 0 0 1-1 1z" />
    <Path
      d="M7 4.5H2.5v1.25A4.25 4.25 0 0 0 7 10M17 4.5h4.5v1.25A4.25 4.25 0 0 1 17 10"
      fill="none"
      stroke="black"
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Star x={12} y={8} r={3.8} fill="white" />
  </Drawing>
);

export const TopResponderBadge = (props: IconProps) => (
  <Drawing {...props} box="0 0 26 24" ink="solid" filledColor="black">
    <Path d="M4 1h18a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H10l-4.4 4.2A.9.9 0 0 1 4 22.6V19a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3z" />
    <Star x={13} y={10.6} r={6.8} fill="white" />
  </Drawing>
);
