/*
 * Draws the dashboard icons as shapes inside `Drawing`. The caller's props are spread first and
 * the icon's own `box` after them, so a caller's box cannot win. Shapes paint in the order
 * written, and a filled one hides what lies under it. Where `unit` is given, it is the box width
 * divided by the drawing units across it. The icons with a 26 by 20 box lay `Ground` down first.
 * Two further names are drawings from `./more`, so a change there shows here too.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, type IconProps } from './Drawing';
import { heart, Page, tag, tagHole } from './shapes';

const { IconOutlineColor: black, white } = colors;

export { ReviewIcon as ReviewsDashboardIcon, FollowUsIcon as ActiveLeadsDashboardIcon } from './more';

export const QuotedDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24.168 27.577">
    <Page x={0.75} y={0.75} width={22.25} height={25.75} fold={7.5} />
    <Path d="M6 13.5h12M6 17.5h12M6 21.5h6.5" />
  </Drawing>
);

/**
 * The negative scale mirrors the shared tag: x = 0 lands on the right edge at 29.856, and larger x
 * runs to the left. Dividing the stroke by 1.48 cancels the scale, so it still comes out 1.5 wide.
 * The even-odd rule is what keeps `tagHole` open.
 */
export const CompletedDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 29.856 29.865">
    <G transform="translate(29.856) scale(-1.48 1.48)" strokeWidth={1.5 / 1.48}>
      <Path d={tag + tagHole} fillRule="evenodd" />
    </G>
  </Drawing>
);

export const SalesDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 56 56" unit={56 / 30}>
    <Path d="M3 9.5 6.4 3.9a2 2 0 0 1 1.7-1h13.8a2 2 0 0 1 1.7 1L27 9.5v15.6a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z" />
    <Path d="M3 9.5h24M12 9.5l1-6.6M18 9.5l-1-6.6M12 9.5v5.75l3-1.75 3 1.75V9.5M6.5 23.25h4" fill="none" />
  </Drawing>
);

/**
 * The width given to `Ground` must be the 33 that divides `unit`. That makes the picture 33 by
 * about 25.4, with the pupil at its middle, 16.5 and 12.7.
 */
export const ProfileViewDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 26 20" unit={26 / 33}>
    <Ground width={33} />
    <Path d="M1.5 12.7C5 6.7 10.2 3.5 16.5 3.5s11.5 3.2 15 9.2c-3.5 6-8.7 9.2-15 9.2s-11.5-3.2-15-9.2z" />
    <Circle cx={16.5} cy={12.7} r={4.5} fill="#fff" />
  </Drawing>
);

export const TransactionDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 30.25 22.375">
    <Path
      d="M.75 4.3c4.7-2.9 9.4-2.9 14.2 0s9.5 2.9 14.2 0v13.8c-4.7 2.9-9.4 2.9-14.2 0s-9.5-2.9-14.2 0z"
      fill="none"
    />
    <Ellipse cx={14.95} cy={11.2} rx={3.8} ry={4.3} />
    <Path d="M4.5 6v1M4.5 13.5v1M25.4 8v1M25.4 15.4v1" />
  </Drawing>
);

/**
 * The heart shrinks to 0.4, so its stroke is set to 3.75 to come out at 1.5.
 */
export const FollowersDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 26 20" unit={26 / 35}>
    <Ground width={35} />
    <Path
      d="M7 2h21a2 2 0 0 1 2 2v15.5a2 2 0 0 1-2 2h-7.25l-3.25 3.4-3.25-3.4H7a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2z"
      fill="#fff"
    />
    <G x={10.3} y={5} scale={0.4} strokeWidth={1.5 / 0.4}>
      <Path d={heart} />
    </G>
  </Drawing>
);

export const SavedArtworkDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 26 20" unit={26 / 35}>
    <Ground width={35} />
    <Rect x={3.5} y={4.5} width={26} height={20} rx={2} fill="none" stroke="#000" />
    <Path d="m7 21 6-8.5 3.75 5 2.75-3.25L25 21z" fill="#000" stroke="#000" />
    <Path d="M22.5 1.75h7a1 1 0 0 1 1 1V13L26 9.9 21.5 13V2.75a1 1 0 0 1 1-1z" />
  </Drawing>
);

/**
 * The white card must follow the black one, which then shows only at the top and left.
 */
export const PortfolioDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 25 19">
    <Rect x={0.75} y={0.75} width={16} height={11} rx={2} fill={black} />
    <Rect x={4.75} y={4.25} width={19.5} height={14} rx={2} fill={white} />
    <Path d="m7.5 15.5 4.25-5.75 3 3.75 1.75-2 3.75 4z" strokeWidth={1.2} />
    <Circle cx={19.25} cy={8.5} r={1.4} fill={black} stroke="none" />
  </Drawing>
);

export const ProgressMeterDashboardIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 30.996 25.601">
    <Circle cx={11.5} cy={6.5} r={5.75} />
    <Path d="M15 24.5H3a2 2 0 0 1-2-2c0-4.75 3.75-7 10.5-7q2.8 0 5 .5" fill="none" />
    <Path d="m17.25 24.5.75-4.25 7.75-7.75a2.5 2.5 0 0 1 3.5 3.5l-7.75 7.75z" fill="none" />
  </Drawing>
);

/** White below the whole picture, and no further: it keeps the card's colour from showing through. */
function Ground({ width }: { width: number }) {
  // The ratio 20 / 26 is that of the callers' boxes: a width of 35 gives a height of about 26.9. A
  // box of another shape would need another ratio.
  return <Rect width={width} height={(width * 20) / 26} fill="#fff" stroke="none" />;
}
