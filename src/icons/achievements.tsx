/*
 * Draws the achievement badges, each as filled shapes or lines inside a `Drawing`. The boxes have
 * uneven sizes, so `unit` divides one side by 30, 25 or 44 and lets the paths use a small plain
 * grid. Where a badge names its own `filledColor` after the spread props, a colour from the caller
 * has no effect; `SuperArtistBadges` names none and takes the caller's. Later shapes cover earlier
 * ones, so the order of the children matters.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Drawing, line, type IconProps } from './Drawing';
import { Star } from './shapes';

// Most of these leave half of their box empty: screens draw them twice as large as the other badges.

export const MuralMasterBadges = (props: IconProps) => (
  <Drawing {...props} box="0 0 90.7143 97.0714" unit={97.0714 / 30} ink="solid" filledColor="#010101">
    <Path d="M10.5 12.9h8v8.35a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1zM10.5 12.3a2.75 2.75 0 0 1 2.5-2.4V8.25a.75.75 0 0 1 .75-.75h1.5a.75.75 0 0 1 .75.75V9.9a2.75 2.75 0 0 1 2.5 2.4zM12.4 8.5 8.75 10.2V6.8z" />
    <Path d="m13.4 17.5-.65 3.9 1.75-1 1.75 1-.65-3.9z" fill="#fff" />
    <Circle cx={14.5} cy={16.4} r={2.6} fill="#fff" />
    <Star x={14.5} y={16.5} r={1.9} />
  </Drawing>
);

/**
 * The solid ink sets a fill and no stroke, so the easel's legs and the white picture line bring
 * their own stroke. `strokeWidth` has to follow the spread `line`, or its 1.5 would win.
 */
export const CanvasConquerorBadges = (props: IconProps) => (
  <Drawing {...props} box="0 0 97.5624 113.1429" unit={113.1429 / 30} ink="solid" filledColor="#010101">
    <Path d="M10.25 8.5a1 1 0 0 1 1-1h3.4a1 1 0 0 1 1 1v2h-5.4z" />
    <Path d="M11.75 8.9h2.4" stroke="#fff" strokeWidth={0.8} strokeLinecap="round" />
    <Path d="M7 10h12a.75.75 0 0 1 .75.75v6.5H6.25v-6.5A.75.75 0 0 1 7 10z" />
    <Path
      d="m8.25 15.75 2.5-3.5 2 2.4 1.5-1.65 3.25 2.75"
      fill="none"
      {...line}
      stroke="#fff"
      strokeWidth={1}
    />
    <Path d="M5.75 17.5h14.5M8.75 17.5l-2 4.75M17.25 17.5l2 4.75M13 17.5v3.25" {...line} stroke="#010101" />
  </Drawing>
);

/**
 * The box of 800 at 50 to the unit gives a grid of 16. The white sheet comes first as a backing,
 * and the frame over it stays open at the upper right, where the pen crosses. The lines ink fills
 * nothing, so the tip sets its own fill.
 */
export const DigitalDesignBadges = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={50} ink="lines" filledColor="#231f20">
    <Rect x={1} y={2.5} width={13.5} height={9.5} rx={1.5} fill="#fff" stroke="none" />
    <Path d="M10.25 2.5H2.5A1.5 1.5 0 0 0 1 4v6.5A1.5 1.5 0 0 0 2.5 12H13a1.5 1.5 0 0 0 1.5-1.5V6.75M7.75 12v2.5M4.75 14.5h6" />
    <Path d="m9.5 7.25 5-5.75" strokeWidth={1.75} />
    <Path
      d="M9.25 6.75c1.1.5 1.4 1.7.7 2.5-.9 1-2.75 1-4.2.4.9-.4.9-1.1 1.2-1.9.4-1 1.4-1.4 2.3-1z"
      fill="#231f20"
      strokeWidth={0.5}
    />
  </Drawing>
);

/**
 * The arm and the board are bare lines of different widths; only the head is filled, since the ink
 * leaves shapes empty.
 */
export const WorkshopWarrirorBadges = (props: IconProps) => (
  <Drawing {...props} box="0 0 88.0714 105.4286" unit={105.4286 / 30} ink="lines" filledColor="#010101">
    <Path d="M11.5 9.25H18a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1h-3.5" />
    <Path d="M7.75 21.5v-7.25l2.5 1.25 3.25-2.75" strokeWidth={2.5} />
    <Circle cx={7.75} cy={10.25} r={1.25} strokeWidth={1.25} fill="#010101" />
  </Drawing>
);

/**
 * The tools reach down to 15 while the box begins at 14.25, so the box must be painted after them
 * to hide their ends. The grey bands then go over the box from light to dark, and the black
 * fittings come last.
 */
export const JackOfAllTradesBadges = (props: IconProps) => (
  <Drawing {...props} box="0 0 96.4286 104.1429" unit={104.1429 / 30} ink="solid" filledColor="#000">
    <Path d="M8.4 7.25h3.4v3.5a1 1 0 0 1-1 1V15H9.4v-3.25a1 1 0 0 1-1-1zM13 15V9.5l.9-2.25.9 2.25V15z" />
    <Path d="M17.9 15v-3.5M16.75 7.9a1.9 1.9 0 1 0 2.3 0" fill="none" stroke="#000" strokeWidth={1.25} />
    <Path d="M7.9 14.25h12v6.5h-12z" fill="#e6e7e7" stroke="#000" strokeWidth={1} />
    <Path d="M8.4 14.75h11v.5h-11z" fill="#fff" />
    <Path d="M8.4 17h11v1.5h-11z" fill="#d8d7da" />
    <Path d="M8.4 18.5h11v1h-11z" fill="#c6c5ca" />
    <Path d="M8.4 19.5h11v1h-11z" fill="#adacb2" />
    <Path d="M12 16.25h3.8v1.5H12zM9.25 15.6h1v1h-1zM9.25 18.4h1v1h-1zM17.55 15.6h1v1h-1zM17.55 18.4h1v1h-1zM6.4 20.5h15v1.75h-15z" />
  </Drawing>
);

/**
 * Here the width is the longer side, so it is the one divided by 30. The height then comes to
 * about 29 units.
 */
export const RisingTalentBadges = (props: IconProps) => (
  <Drawing {...props} box="0 0 96.3929 93.2143" unit={96.3929 / 30} ink="solid" filledColor="#040305">
    <Path d="m15 6.75 5.5 2-5.5 2-5.5-2z" />
    <Circle cx={15} cy={11.75} r={1.9} />
    <Path d="M11.75 21.5V18a3.25 3.25 0 0 1 6.5 0v3.5z" />
    <Path d="m8.9 14 1.5 7h-3z" fill="none" {...line} stroke="#040305" strokeWidth={1} />
    <Circle cx={20.5} cy={20.25} r={0.75} />
    <Circle cx={21} cy={17} r={1} />
    <Circle cx={21.75} cy={13} r={1.25} />
  </Drawing>
);

/**
 * The box starts at 336.679, 81.248, but `Drawing` moves the group there, so the paths count from
 * 0. The outer circles just touch the sides: 3.75 - 3.75 is 0 and 40.25 + 3.75 is 44.
 */
export const SuperArtistBadges = (props: IconProps) => (
  <Drawing {...props} box="336.679 81.248 44.158 44.158" unit={44.158 / 44} ink="solid">
    <Path d="M4.5 13.5a1.5 1.5 0 0 1 2.3-1.2l7 4.5L20.7 7a1.6 1.6 0 0 1 2.6 0l6.9 9.8 7-4.5a1.5 1.5 0 0 1 2.3 1.2L37 28.5H7z" />
    <Circle cx={3.75} cy={10} r={3.75} />
    <Circle cx={22} cy={3.75} r={3.75} />
    <Circle cx={40.25} cy={10} r={3.75} />
    <Rect x={7} y={31.5} width={30} height={5.25} rx={1.5} />
  </Drawing>
);

/**
 * Left half of the wreath. Each leaf is two curves that leave a point and return to it, so each
 * closes on its own.
 */
const branch =
  'M8.5 16.9Q5.6 15.4 4.2 18Q7.1 19.5 8.5 16.9zM8.5 16.9Q9.5 14.1 6.9 13.3Q5.9 16.1 8.5 16.9zM5.4 14.1Q3.6 11.4 1.1 13Q2.9 15.8 5.4 14.1zM5.4 14.1Q7.6 12.1 5.6 10.2Q3.4 12.2 5.4 14.1zM3.9 10.2Q3.6 7 .7 7.3Q1 10.5 3.9 10.2zM3.9 10.2Q6.8 9.5 6 6.9Q3.1 7.6 3.9 10.2zM4.5 6.1Q5.8 3.1 3 1.9Q1.8 5 4.5 6.1zM4.5 6.1Q7.4 6.8 7.9 4.1Q5 3.4 4.5 6.1zM6.1 3.5Q9.1 3.5 9 .8Q6.1 .9 6.1 3.5z';

/**
 * The second branch is the first one mirrored: `translate(25) scale(-1 1)` turns x into 25 - x, so
 * 0.7 lands on 24.3. This holds only while the grid is 25 wide, with the star and the stems
 * centred on 12.5.
 */
export const FeaturedArtistBadges = (props: IconProps) => (
  <Drawing {...props} box="0 0 79.6186 64.4593" unit={79.6186 / 25} ink="solid" filledColor="#010101">
    <Path
      d="M10.5 17.7a8.6 8.6 0 0 1-4.5-14M14.5 17.7a8.6 8.6 0 0 0 4.5-14"
      {...line}
      stroke="#010101"
      fill="none"
      strokeWidth={0.8}
    />
    <Path d={branch} />
    <G transform="translate(25) scale(-1 1)">
      <Path d={branch} />
    </G>
    <Circle cx={12.5} cy={18.5} r={1} />
    <Star x={12.5} y={9.75} r={4.5} />
  </Drawing>
);
