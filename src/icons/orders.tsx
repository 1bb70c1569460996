/*
 * Draws the call, offer, parcel and delivery icons as functions that hand their props to Drawing.
 * Coordinates are written on a convenient grid, and unit is the box width divided by that grid, so
 * 13 / 25 fits 25 grid steps into 13 box units. Props are spread first, so the box, unit and ink
 * written after them win over a caller's.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';
import { handset, Page } from './shapes';

/**
 * The scale also enlarges strokes, so 1.5 is divided by 1.56 to come out 1.5 grid units wide
 * again; the 16-unit handset grows to about 25.
 */
export const CallIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 13 13" unit={13 / 25}>
    <G x={-0.7} y={0.75} scale={1.56} strokeWidth={1.5 / 1.56}>
      <Path d={handset} />
    </G>
  </Drawing>
);

/**
 * Nine arcs join points 11.4 from 14, 14, at steps of 40 degrees. The line and two circles form a
 * percent sign.
 */
export const OfferIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" unit={16 / 28}>
    <Path d="M14 2.6A5 5 0 0 1 21.33 5.27A5 5 0 0 1 25.23 12.02A5 5 0 0 1 23.87 19.7A5 5 0 0 1 17.9 24.71A5 5 0 0 1 10.1 24.71A5 5 0 0 1 4.13 19.7A5 5 0 0 1 2.77 12.02A5 5 0 0 1 6.67 5.27A5 5 0 0 1 14 2.6z" />
    <Path d="m17.5 10.5-7 7" />
    <Circle cx={10.75} cy={10.75} r={1.25} />
    <Circle cx={17.25} cy={17.25} r={1.25} />
  </Drawing>
);

/**
 * The pencil must come last: it lies over the page, and its white stroke parts it from the text
 * lines.
 */
export const ProjectDetailsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 14 14" unit={14 / 25}>
    <G strokeOpacity={0.9}>
      <Page x={2.5} y={1.25} width={17} height={22.5} fold={6} />
      <Path d="M6.5 11.5h8M6.5 15.5h5M6.5 19.5h3" />
    </G>
    <Path
      d="m12 21.5.75-3.75 7.25-7.25a2.1 2.1 0 0 1 3 3l-7.25 7.25z"
      fill="black"
      fillOpacity={0.9}
      stroke="#fff"
    />
  </Drawing>
);

export const PinIconOutline = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 22} ink="lines">
    <Path d="M11 20.75S3.5 14.75 3.5 8.75a7.5 7.5 0 0 1 15 0c0 6-7.5 12-7.5 12z" />
    <Circle cx={11} cy={8.75} r={2.75} />
  </Drawing>
);

export const ParcelOutlienIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 48 48" unit={48 / 22} ink="outline">
    <Rect x={2} y={3} width={18} height={16.5} rx={2} />
    <Path d="M8 3v7.25l3-2 3 2V3M5 16h3" />
  </Drawing>
);

export const ArrowRightCircleOutline = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 22} ink="lines">
    <Circle cx={11} cy={11} r={9.5} />
    <Path d="M6.5 11h9M11.75 7.25 15.5 11l-3.75 3.75" />
  </Drawing>
);

/**
 * The floor line stops 0.15 short of each wheel's circle, so moving a wheel means moving these
 * ends too.
 */
export const DeliveryTruckOutline = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 22} ink="outline">
    <Path d="M4 4h9.25v12M13.25 7.5h3.6a1.5 1.5 0 0 1 1.25.65L21 12v4h-1.75M14.75 16H9M4.5 16H3.5M1 7.75h5M1 11.75h3" />
    <Circle cx={6.75} cy={16} r={2.1} />
    <Circle cx={17} cy={16} r={2.1} />
  </Drawing>
);

export const CheckOutileRoundIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 22} ink="lines">
    <Circle cx={11} cy={11} r={9.5} />
    <Path d="m6.75 11.25 3 2.9 5.5-6" />
  </Drawing>
);
