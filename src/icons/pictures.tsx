/*
 * Draws the larger, more detailed pictures, from an information card to a calculator and a video
 * call logo. Many colours are fixed in the shapes, and letters and digits are made of strokes, so
 * no font is needed. Where the box isn't square, unit comes from its width, and the grid's height
 * follows from the same ratio.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';

/**
 * The card has no fill, so whatever lies behind the icon shows through; head, shoulders and text
 * lines are set inside it.
 */
export const BasicInfoIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 30}>
    <Rect x={1.25} y={4.5} width={27.5} height={21} rx={2} fill="none" />
    <Circle cx={10} cy={11.5} r={3} />
    <Path d="M4.75 21.25c0-2.75 1.8-4.25 5.25-4.25s5.25 1.5 5.25 4.25z" />
    <Path d="M19 12.5h5.5M19 17.5h5.5" />
  </Drawing>
);

/**
 * Twelve points 15.25 from the centre 17.5, 17.5, one every 30 degrees. Each is a stroke of 0.01,
 * so its visible size is the stroke width, and round line caps are needed for a round dot.
 */
const ringOfDots =
  'M17.5 2.25h.01M25.1 4.3h.01M30.7 9.9h.01M32.75 17.5h.01M30.7 25.1h.01M25.1 30.7h.01M17.5 32.75h.01M9.9 30.7h.01M4.3 25.1h.01M2.25 17.5h.01M4.3 9.9h.01M9.9 4.3h.01';

/**
 * The ring is stroked twice: 4 wide, then 2 wide in yellow, which leaves a rim 1 wide around each
 * dot. The outermost dots start at 2.25 - 2 = 0.25, just inside the grid. The three letters are
 * strokes within the hexagon.
 */
export const NFTIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 500 500" unit={500 / 35}>
    <Path d={ringOfDots} strokeWidth={4} />
    <Path d={ringOfDots} stroke="#EEF067" strokeWidth={2} />
    <Path d="M17.5 6.5 27 12v11l-9.5 5.5L8 23V12z" fill="none" />
    <Path
      d="M11.25 20v-5l3 5v-5M17 20v-5h2.6M17 17.6h2.2M21.25 15h3.5M23 15v5"
      fill="none"
      strokeWidth={1.3}
    />
  </Drawing>
);

/**
 * The grid is 25 wide and about 23 high (418.1157 / 18.21). The frame is an open path from 14.5,
 * 3.5 round to 22, 11, leaving its upper right corner free for the brush.
 */
export const LivePaintingIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 455.2936 418.1157" unit={455.2936 / 25}>
    <Path d="M14.5 3.5H3a2 2 0 0 0-2 2v14.5a2 2 0 0 0 2 2h17a2 2 0 0 0 2-2v-9" fill="none" />
    <Path d="M4.5 18.5h4" fill="none" />
    <Path d="M13.25 12.25 21.5 1.9a1.5 1.5 0 0 1 2.2 2l-8.7 10" fill="#000" />
    <Path
      d="M13.25 12a3 3 0 0 1 1.9 3.9c-.9 1.9-4 2.25-6.65 1.35 1.4-.9 1.25-2 1.6-3.25A2.7 2.7 0 0 1 13.25 12z"
      fill="#eaea6e"
    />
  </Drawing>
);

/**
 * The coin is painted over the body's lower right, so the keypad has three keys in its first row,
 * two in the second and one in the third. The display's digits read 100.
 */
export const PricingCalculatorIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 800 800" unit={800 / 26}>
    <Rect x={2.5} y={1} width={17.5} height={24} rx={2} fill="none" stroke="#000" />
    <Rect x={5.5} y={4} width={11.5} height={6} rx={1} fill="none" stroke="#000" strokeWidth={1} />
    <Path
      d="m7.6 6.2.65-.5v2.6M10.75 5.7c1.1 0 1.1 2.6 0 2.6s-1.1-2.6 0-2.6zM14 5.7c1.1 0 1.1 2.6 0 2.6s-1.1-2.6 0-2.6z"
      fill="none"
      stroke="#000"
      strokeWidth={0.8}
    />
    <Path
      d="M6.75 13h.01M11.25 13h.01M15.75 13h.01M6.75 17h.01M6.75 21h.01M11.25 17h.01"
      stroke="#000"
      strokeWidth={2.25}
    />
    <Circle cx={18.25} cy={19} r={6} stroke="#000" />
    <Path
      d="M20.25 17.25c-.4-.7-1.1-1-2-1-1.2 0-2 .5-2 1.4 0 2 4.1.7 4.1 2.7 0 .9-.9 1.4-2.1 1.4-1 0-1.8-.4-2.2-1.1M18.25 15.25v7.5"
      fill="none"
      stroke="#000"
      strokeWidth={1.1}
    />
    <Path d="M14.5 17.5a4 4 0 0 1 1.25-1.9" stroke="#fff" strokeWidth={1} fill="none" />
  </Drawing>
);

/**
 * The filledColor after the spread replaces any that a caller passes. The plate's centre, 14.3, is
 * half the grid's height of about 28.6. The clipboard's group sets its own stroke, caps and joins,
 * and two of its paths override the width.
 */
export const ProjectManagementBadgeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 90.7143 86.5714" unit={90.7143 / 30} ink="solid" filledColor="black">
    <Rect x={2} y={1.3} width={26} height={26} rx={6} fill="#d3d3d3" />
    <Circle cx={10.25} cy={10.5} r={2.5} />
    <Path d="M6 20.5v-2.5a4.25 4.25 0 0 1 7.25-3v5.5z" />
    <G fill="none" stroke="black" strokeWidth={1.25} strokeLinecap="round" strokeLinejoin="round">
      <Rect x={15.25} y={8.5} width={8.5} height={11.5} rx={1} />
      <Path d="M18.25 8.5h2.5" strokeWidth={2.25} />
      <Path d="m17 12.75.6.6 1-1.2M20.5 12.75h1.25M17 16.5l.6.6 1-1.2M20.5 16.5h1.25" strokeWidth={0.9} />
    </G>
  </Drawing>
);

/** The service's own logo. */
export const GoogleMeetIcon = ({ width, height }: IconProps) => (
  <Drawing width={width} height={height} box="0 0 256 211" ink="solid">
    <Path d="M0 60h60v91H0z" fill="#2684fc" />
    <Path d="M60 0v60H0z" fill="#e94235" />
    <Path d="M0 151h60v60H17.5A17.5 17.5 0 0 1 0 193.5z" fill="#0066da" />
    <Path d="M60 0h126a17.5 17.5 0 0 1 17.5 17.5V60L145 105V60H60z" fill="#ffba00" />
    <Path
      d="M60 151h85v-46l58.5 46v42.5A17.5 17.5 0 0 1 186 211H60zM203.5 57l38-31c6-5 14.5-1 14.5 6.5v146c0 7.5-8.5 11.5-14.5 6.5l-38-31z"
      fill="#00ac47"
    />
    <Path d="m145 105 58.5-48v97z" fill="#00832d" />
  </Drawing>
);
