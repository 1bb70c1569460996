/*
 * Draws the larger pictures in several colours. Fills and strokes are mostly set once on a `G` and
 * overridden by single shapes, with hex literals, so a change of theme does not reach them. Depth
 * comes from order alone: a shape with a fill hides what was drawn before it, so moving a child
 * changes what is in front. White fills matter for the same reason, while `none` is for lines that
 * must hide nothing. Repeated parts are mapped from a list of coordinates, which also serve as
 * keys and so must differ.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';
import { Star } from './shapes';

/**
 * The coins are mapped from the lowest, 112, to the highest, 85, so that each covers the flat top
 * of the one below: the coin at 85 has a side 8 high and a rounded bottom that reaches 99.5, past
 * the next top at 94. The ellipse then closes the stack, and reversing the list would break the
 * overlap. The rows on the hull are dashes .01 long with gaps of 6, which show as dots through
 * their line caps; each row is shorter than the one above, or dots would fall outside the
 * narrowing hull or crowd its seams.
 */
export const CanvasReminderOrderIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 152 140">
    <G strokeWidth={2} stroke="#000" fill="#EEF067">
      <Circle cx={70} cy={62} r={52} fill="#E9EAEB" stroke="none" />
      <Path
        d="M14 26q5-5 8 0 3-5 8 0M30 13q4-4 6.5 0 2.5-4 6.5 0M112 22q5-5 8 0 3-5 8 0"
        fill="none"
        stroke="#BBBEC3"
      />
      <Rect x={54} y={26} width={16} height={10} fill="#fff" />
      <Rect x={44} y={36} width={36} height={18} />
      <Rect x={34} y={54} width={56} height={20} />
      <Path d="M51 45h4M60 45h4M69 45h4M42 64h4M53 64h4M67 64h4M78 64h4" />
      <Path d="M22 74h80l-9 38q-31 13-62 0z" fill="#fff" />
      <Path
        d="M29 94h66.1M32 99h60.1M35 104h54.1M32 109h60.1M41 114h42.1"
        strokeWidth={1.6}
        strokeDasharray="0.01 6"
      />
      <Path d="M62 74v44" />
      <Circle cx={40} cy={85} r={4} fill="#fff" />
      <Path
        d="M4 121q7-6 14 0t14 0 14 0 14 0 14 0 14 0 14 0 14 0M14 130q7-6 14 0t14 0 14 0 14 0 14 0 14 0 14 0 14 0"
        fill="none"
      />
      {[112, 103, 94, 85].map((y) => (
        <Path key={y} d={`M100 ${y}v8a20 6.5 0 0 0 40 0v-8z`} />
      ))}
      <Ellipse cx={120} cy={85} rx={20} ry={6.5} />
      <Path
        d="M124 83c-1-1-2.5-1.5-4-1.5-5 0-5 3 0 3.5s5 3.5 0 3.5c-1.75 0-3.25-.5-4.25-1.5M120 80v10"
        fill="none"
        strokeWidth={1.5}
      />
    </G>
  </Drawing>
);

/**
 * `filledColor` comes after the spread, so the caller's own is replaced. The darker shape is the
 * bubble's long shadow. Its outer edge is an arc of radius 51, the same as the disc, so it ends
 * exactly on the rim, and the bubble goes over its inner part. The stars stand 18.5 apart around
 * the middle, 51.
 */
export const AppReviewIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 102 102" ink="solid" filledColor="#EEF067">
    <Circle cx={51} cy={51} r={51} />
    <Path d="m83 26 18.6 18.6a51 51 0 0 1-46.7 57.25L29 76z" fill="#D6D91B" />
    <Path
      d="M22 24h58a5 5 0 0 1 5 5v30a5 5 0 0 1-5 5H43L31.5 76.25A1.5 1.5 0 0 1 29 75.2V64h-7a5 5 0 0 1-5-5V29a5 5 0 0 1 5-5z"
      fill="#000"
    />
    {[32.5, 51, 69.5].map((x) => (
      <Star key={x} x={x} y={44.75} r={8.25} fill="#fff" />
    ))}
  </Drawing>
);

/** A bill, and the coin that it asks for. */
export const PaymentRequestIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 100 100">
    <G strokeWidth={2} stroke="#000" fill="#fff">
      <Path d="M18 8h50v76l-8.3-6-8.4 6-8.3-6-8.3 6-8.4-6-8.3 6z" />
      <Path d="M28 24h30M28 35h30M28 46h14" fill="none" />
      <Circle cx={68} cy={62} r={22} fill="#EEF067" />
      <Path d="M68 73V51M59.500 59.500 68 51l8.500 8.500" fill="none" strokeWidth={3} />
    </G>
  </Drawing>
);

/**
 * The link is drawn around its own origin, turned there and then moved to 10.5 10.5. With `rotate`
 * before `translate` the move itself would be turned, and the link would land near 14.85 0. The
 * pointer comes last, so that it lies over the frame's corner.
 */
export const LinkvaleIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 650 650" unit={650 / 25}>
    <Rect x={1} y={1} width={20} height={20} rx={4.5} fill="#fff" stroke="#231f20" />
    <G transform="translate(10.5 10.5) rotate(-45)" fill="none" stroke="#010101">
      <Path d="M-2.25-2.25h-2.25a2.25 2.25 0 0 0 0 4.5h2.25M2.25-2.25h2.25a2.25 2.25 0 0 1 0 4.5H2.25" />
      <Path d="M-2.25 0h4.5" stroke="#ebea6c" strokeWidth={2} />
    </G>
    <Path d="m12.75 12.75 11.25 4-4.75 2.5-2.5 4.75z" fill="#ebea6c" stroke="#231f20" />
  </Drawing>
);

/** A paper with its sum still open, and the pencil beside it. */
export const NewDocumentIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 126 180">
    <G strokeWidth={2} stroke="#000" fill="#fff">
      <Circle cx={63} cy={92} r={60} fill="#F6F6F6" stroke="none" />
      <Path d="M22 26h58l20 20v108a4 4 0 0 1-4 4H22a4 4 0 0 1-4-4V30a4 4 0 0 1 4-4z" />
      <Path d="M80 26v16a4 4 0 0 0 4 4h16z" fill="#EEF067" />
      <Path d="M30 46h30M30 56h20M30 76h38M78 76h10M30 88h32M78 88h10M30 100h36M78 100h10" fill="none" />
      <Rect x={30} y={114} width={58} height={18} rx={3} fill="#EEF067" />
      <Path d="M36 123h14M74 123h8M30 145h24" fill="none" />
      <Path d="M112 76l8 8-36 50-12 6 4-13z" />
      <Path d="M106.300 84.100l8 7.800M76 127l8 7" fill="none" />
      <Path
        d="M112 76l2.600-3.600a4 4 0 0 1 6.100-.4l1.600 1.600a4 4 0 0 1 .4 5.100L120 84z"
        fill="#EEF067"
      />
    </G>
  </Drawing>
);

/** A day of the calendar with a tick. */
export const MeetingMadeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 140 150">
    <G strokeWidth={2} stroke="#000" fill="#fff">
      <Circle cx={70} cy={76} r={62} fill="#F6F6F6" stroke="none" />
      <Path d="M26 40a6 6 0 0 1 6-6h76a6 6 0 0 1 6 6v76a6 6 0 0 1-6 6H32a6 6 0 0 1-6-6z" />
      <Path d="M26 58V40a6 6 0 0 1 6-6h76a6 6 0 0 1 6 6v18z" fill="#EEF067" />
      <Path d="M46 26v16M94 26v16" strokeWidth={5} />
      {[72, 88, 104].map((y) => (
        <Path
          key={y}
          d={`M40 ${y}h8M57.300 ${y}h8M74.700 ${y}h8M92 ${y}h8`}
          stroke="#BBBEC3"
          strokeWidth={4}
        />
      ))}
      <Circle cx={102} cy={110} r={22} fill="#EEF067" />
      <Path d="m92 111 7 7 13-15" fill="none" strokeWidth={4} />
    </G>
  </Drawing>
);

/** A pencil and a paper plane that has just taken off. */
export const TourStartIllustration = (props: IconProps) => (
  <Drawing {...props} box="0 0 190 200">
    <G strokeWidth={2} stroke="#000" fill="#fff">
      <G transform="translate(64 104) rotate(-16)">
        <Path d="M-15-66v-12a9 9 0 0 1 9-9H6a9 9 0 0 1 9 9v12z" />
        <Path d="M-15-72 0-87M-13-66 8-87M-5-66 14-85M3-66 15-78" fill="none" strokeWidth={1.5} />
        <Path d="M-15-66h30v16h-30zM-15-50h30v12h-30z" fill="#EEF067" />
        <Path d="M-15-38h30v84h-30zM-5-38v84M5-38v84" />
        <Path d="M-15 46q5-6 10 0 5-6 10 0 5-6 10 0L0 86z" />
        <Path d="M-4.500 74h9L0 86z" fill="#000" />
      </G>
      <Path d="M112 150q10-4 14-14M120 164q18-6 24-26" fill="none" strokeDasharray="5 6" />
      <Path d="M182 38 106 76l24 10z" />
      <Path d="m182 38-40 54 18 32z" />
      <Path d="m182 38-52 48 2 28 10-22z" fill="#EEF067" />
      <Path d="m132 114 15-13" fill="none" />
    </G>
  </Drawing>
);

/**
 * Each dotted column stands 14 to the left of its `x`. Odd columns start 8 lower, and every column
 * ends 10 above the one before: the first runs from 62 to 152 at 22, the second from 70 to 142 at
 * 34. The tick follows the dots so that it hides those beneath it. It reaches 194, beyond the
 * disc's edge at 182, which is why the box is wider than the disc.
 */
export const TourCompleteIllustration = (props: IconProps) => (
  <Drawing {...props} box="0 0 203 200">
    <G strokeWidth={4} stroke="#000" fill="#fff">
      <Circle cx={94} cy={106} r={88} />
      {[36, 48, 60, 72].map((x, column) => (
        <Path
          key={x}
          d={`M${x - 14} ${62 + 8 * (column % 2)}V${152 - 10 * column}`}
          strokeDasharray="0.01 14"
          fill="none"
        />
      ))}
      <Path d="m46 100 20-18 30 32 74-92 24 18-96 120z" fill="#EEF067" />
    </G>
  </Drawing>
);
