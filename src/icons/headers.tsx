/*
 * Draws small single-colour icons, each a few shapes in a `Drawing` with a box of its own. No
 * `unit` is passed, so coordinates are those of the box itself. The `ink` chosen tells `Drawing`
 * whether the shapes are lines or solid.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';
import { handset } from './shapes';

/**
 * The circle is two half arcs, since an arc that ends where it starts draws nothing. With
 * everything in one path, a translucent colour does not darken where lines cross.
 */
export const GlobeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" ink="lines">
    <Path d="M10 1a9 9 0 1 0 0 18a9 9 0 1 0 0-18zM1 10h18M10 1c-5 5-5 13 0 18M10 1c5 5 5 13 0 18" />
  </Drawing>
);

export const CalendarIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="lines">
    <Rect x={3} y={4.5} width={18} height={16.5} rx={2} />
    <Path d="M7.75 2.5v4M16.25 2.5v4M3 10h18" />
  </Drawing>
);

/**
 * After `z` the pen is back at the start, 15 22. `V18` therefore goes up from there and draws the
 * turned corner, ending at 20.5 16.5, where the page edge broke off.
 */
export const EmptyNoteIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 25 25" ink="lines">
    <Path d="M15 22H6.5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v10.5zV18a1.5 1.5 0 0 1 1.5-1.5h4" />
    <Path d="M8.5 2.5v3M12.5 2.5v3M16.5 2.5v3M8.5 9.5h8M8.5 13h8M8.5 16.5H12" />
  </Drawing>
);

/**
 * The page outline stays open from 20.5 10.5 round to 11 22, and the lower text lines are cut
 * short, to leave room for the pencil.
 */
export const WrittenNoteIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 25 25" ink="lines">
    <Path d="M11 22H6.5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v4.5" />
    <Path d="M8.5 2.5v3M12.5 2.5v3M16.5 2.5v3M8.5 9.5h8M8.5 13H13M8.5 16.5H10.5" />
    <Path d="m14 22.5.6-3 6-6a1.7 1.7 0 0 1 2.4 2.4l-6 6z" />
  </Drawing>
);

export const PhoneIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" ink="solid">
    <Path d={handset} />
  </Drawing>
);

export const MenuDotsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 6 18" ink="solid">
    <Circle cx={3} cy={3} r={1.75} />
    <Circle cx={3} cy={9} r={1.75} />
    <Circle cx={3} cy={15} r={1.75} />
  </Drawing>
);

export const EyeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 15 15" ink="lines">
    <Path d="M.75 7.5C2.2 4.7 4.6 3.2 7.5 3.2s5.3 1.5 6.75 4.3c-1.45 2.8-3.85 4.3-6.75 4.3S2.2 10.3.75 7.5z" />
    <Circle cx={7.5} cy={7.5} r={1.9} />
  </Drawing>
);
