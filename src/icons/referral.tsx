/*
 * Draws the three steps of a referral and two related menu icons. Most shapes are set on a grid
 * and scaled through unit; one is written directly in its box. Connecting lines come before the
 * circles they join, so the circles cover their ends.
 */
import { Circle, G, Path } from 'react-native-svg';

import { Drawing, line, type IconProps } from './Drawing';

export const ReferralStepOneIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 22 22" unit={22 / 20}>
    <Path d="M15 4 5 10l10 6" fill="none" />
    <Circle cx={15} cy={4} r={2.9} />
    <Circle cx={5} cy={10} r={2.9} />
    <Circle cx={15} cy={16} r={2.9} />
  </Drawing>
);

/**
 * The black filledColor stands after the spread, so a caller's own value has no effect here.
 */
export const ReferralStepTwoIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 17 17" unit={17 / 20} ink="lines" filledColor="black">
    <Circle cx={8.5} cy={5.5} r={4} />
    <Path d="M1.25 18.25c0-3.8 2.7-5.75 7.25-5.75q1.6 0 2.9.3M12.75 15.75l2.25 2.25 4-4.5" />
  </Drawing>
);

/**
 * The handles end at x 5.5 and 14.5, the sides of the cup.
 */
export const ReferralStepThreeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 17 17" unit={17 / 20}>
    <Path
      d="M5.5 3H1.75v1.25A3.75 3.75 0 0 0 5.5 8M14.5 3h3.75v1.25A3.75 3.75 0 0 1 14.5 8M10 12v3.5"
      fill="none"
    />
    <Path d="M5.5 1.25h9V7.5a4.5 4.5 0 0 1-9 0zM6 18.75a3.25 3.25 0 0 1 3.25-3.25h1.5A3.25 3.25 0 0 1 14 18.75z" />
  </Drawing>
);

/**
 * There is no unit, so coordinates are in the 18 by 16 box. The group takes its stroke from
 * filledColor, which is also passed on to Drawing.
 */
export const ReferEarnIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 18 16" ink="solid">
    <G {...line} stroke={props.filledColor}>
      <Circle cx={6.25} cy={4.25} r={2.5} />
      <Path d="M1.25 14c0-2.9 1.7-4.5 5-4.5s5 1.6 5 4.5z" />
      <Path d="M12 2a2.4 2.4 0 0 1 0 4.5M14 9.75c1.8.5 2.75 2 2.75 4.25" fill="none" />
    </G>
  </Drawing>
);

/**
 * Unit comes from the height here, 90.0006 / 26, which makes the grid about 21.7 wide. The
 * megaphone therefore turns around 10.85, 13, the middle of the grid.
 */
export const ReferMenuIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 75.1461 90.0006" unit={90.0006 / 26}>
    <G transform="translate(-0.7) rotate(-30 10.85 13)">
      <Path d="m4.5 16 1.25 5a1 1 0 0 0 1 .75h1a1 1 0 0 0 1-1.25L7.75 16.5" fill="black" />
      <Path d="M5 10c4 0 7.25-1.75 9.75-4.75v15.5C12.25 17.75 9 16 5 16z" />
      <Path
        d="M5 10v6H3a1.5 1.5 0 0 1-1.5-1.5v-3A1.5 1.5 0 0 1 3 10zM9.75 9v8"
        fill="black"
        strokeWidth={2}
      />
      <Path d="M18.25 13h2.5M17.75 8.75l2.25-1.25M17.75 17.25l2.25 1.25" />
    </G>
  </Drawing>
);
