/*
 * Draws two-tone icons, mostly from the ink that `Drawing` gives by default, with overrides on
 * single shapes. Many effects come from stacking: a wide stroke under a narrow one makes a border,
 * and a filled shape hides the loose ends of lines drawn before it. Order therefore matters as
 * much as coordinates. `ReviewIcon` and `FollowUsIcon` also serve the dashboard under other names,
 * so a change to either shows in both places.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, type IconProps } from './Drawing';
import { cog, Star, tag, tagHole, TwoPeople } from './shapes';

/**
 * Renamed for what they look like; the theme decides the real values. Shapes below with hex
 * literals do not follow it.
 */
const { IconFillColor: lemon, IconOutlineColor: black } = colors;

/**
 * The narrower star goes over the wider one, which leaves a border of 1.5 on either side of the
 * coloured line, (5 - 2) / 2. In the other order the colour would be covered.
 */
export const ReviewIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 23.25 22">
    <Star x={11.625} y={12} r={9} strokeWidth={5} />
    <Star x={11.625} y={12} r={9} strokeWidth={2} stroke={lemon} />
  </Drawing>
);

/**
 * The stripe needs butt caps. Round ones would add 1.5 at each end and reach -0.75, outside the
 * card and the box.
 */
export const TransactionsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 23.649 17.744">
    <Path d="M.75 5V2.75a2 2 0 0 1 2-2h17.75a2 2 0 0 1 2 2V5z" />
    <Rect x={0.75} y={0.75} width={21.75} height={15.75} rx={2} fill="none" />
    <Path d="M.75 6.75H22.5" strokeWidth={3} strokeLinecap="butt" />
  </Drawing>
);

/**
 * The headband is drawn twice, wide and then narrow, for a coloured line with dark edges. Its ends
 * at y = 14 are hidden by the ear cups, which start at 13.25 and so must come after it.
 */
export const SupportIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 26 25">
    <Path d="M5 14v-2.5a8 8 0 0 1 16 0V14" fill="none" strokeWidth={4.5} strokeLinecap="butt" />
    <Path d="M5 14v-2.5a8 8 0 0 1 16 0V14" fill="none" stroke={lemon} />
    <Rect x={2.25} y={13.25} width={5.5} height={9} rx={2} />
    <Rect x={18.25} y={13.25} width={5.5} height={9} rx={2} />
  </Drawing>
);

export const FeedbackIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 23.334 23.334">
    <Path
      d="M2.75.75h17.5a2 2 0 0 1 2 2v13.25a2 2 0 0 1-2 2H9l-5.25 4.25V18h-1a2 2 0 0 1-2-2V2.75a2 2 0 0 1 2-2z"
      fill="#fff"
    />
    <G strokeWidth={1.2}>
      <Path d="M9.2 8.6 11.7 4c1.3 0 1.9.9 1.6 2.1l-.5 2h3.1a1.2 1.2 0 0 1 1.2 1.5l-1 4a1.4 1.4 0 0 1-1.4 1.1H9.2z" />
      <Path d="M6.2 8.6h3v6.1h-3z" />
    </G>
  </Drawing>
);

export const FollowUsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 23 15">
    <TwoPeople />
  </Drawing>
);

export const SettingsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20.005">
    <Path d={cog} fill={black} />
    <Circle cx={10} cy={10} r={3.25} stroke="none" />
  </Drawing>
);

/**
 * The group's scale applies to all inside it: the star at 11 11.25 lands at about 11.5 11.8, near
 * the middle of the disc, with a radius of 2.4.
 */
export const MembershipIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 412 412" unit={412 / 22}>
    <Circle cx={11} cy={11} r={10.25} fill="#EEF067" stroke="#000" />
    <G x={4.5} y={4.6} scale={0.64} stroke="none">
      <Path d={tag + tagHole} fill="#000" fillRule="evenodd" />
      <Star x={11} y={11.25} r={3.75} fill="#fff" />
    </G>
  </Drawing>
);

/**
 * The ribbon starts at 14.5, just inside the disc's lower edge, and the disc then covers its open
 * top.
 */
export const TermsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 26 25">
    <Path d="M8 14.5v9.25l5-3.25 5 3.25V14.5" fill="none" />
    <Circle cx={13} cy={9} r={7.75} />
    <Path d="m12.75 7.1 1.6 1.6 2.75-3.1" stroke="#fff" fill="none" strokeWidth={1.75} />
  </Drawing>
);

/**
 * The two dark quarters have no stroke, so they do not widen the shield's outline. The white tick
 * falls on the upper one and must be drawn after it.
 */
export const PrivacyIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 26 25">
    <Path d="M13 1.25 22 4.5v7c0 5.8-3.8 9.9-9 12.25-5.2-2.35-9-6.45-9-12.25v-7z" />
    <Path d="M13 1.25 22 4.5v7.25h-9zM13 11.75H4c0 5.6 3.8 9.65 9 12z" fill={black} stroke="none" />
    <Path d="m15.25 7.5 1.6 1.6 2.9-3.4" stroke="#fff" fill="none" />
  </Drawing>
);

/**
 * The door frame is left open from 4 to 13.25. The arrow passes through the middle of that gap, at
 * 8.625, which is also half the box's height.
 */
export const LogOutIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16.587 17.25">
    <Path d="M5.5 4v-1.25a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v11.75a2 2 0 0 1-2 2h-6a2 2 0 0 1-2-2V13.25" />
    <Path d="M11.25 8.625H.9M3.4 6 .8 8.625l2.6 2.625" fill="none" />
  </Drawing>
);

/**
 * The arcs are 4.6 wide and need butt caps: the dark gaps between them are only about 5.2 across,
 * and round caps would take 2.3 from each side.
 */
export const ResourceCenterIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 15.991 16" unit={16 / 22}>
    <Circle cx={11} cy={11} r={10.25} fill={black} />
    <Path
      d="M8.1 4.4a7.2 7.2 0 0 1 5.8 0M8.1 17.6a7.2 7.2 0 0 0 5.8 0M4.4 8.1a7.2 7.2 0 0 0 0 5.8M17.6 8.1a7.2 7.2 0 0 1 0 5.8"
      fill="none"
      stroke={lemon}
      strokeWidth={4.6}
      strokeLinecap="butt"
    />
    <Circle cx={11} cy={11} r={4.2} fill="#fff" />
  </Drawing>
);

/**
 * The tray's top edge is open between 6.5 and 15.5, where the arrow comes down.
 */
export const WhatsNewIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16.333 13.507" unit={16.333 / 22}>
    <G stroke="#333">
      <Path d="M6.5 4H4a2 2 0 0 0-2 2v9.4a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V6a2 2 0 0 0-2-2h-2.5" />
      <Path d="M8.2 13.6h5.6" stroke="#fff" />
      <Path d="M11 .8v9.4M7.6 6.9l3.4 3.4 3.4-3.4" fill="none" />
    </G>
  </Drawing>
);

export const GetStartedIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 18 21.525">
    <Path d="M.9 2.9A2 2 0 0 1 3.9 1.2l12.2 7.9a2 2 0 0 1 0 3.4L3.9 20.3a2 2 0 0 1-3-1.7z" />
    <Path d="M6 8.2v5.1l3.9-2.55z" stroke="#fff" fill="#fff" strokeWidth={1} />
  </Drawing>
);

/**
 * The second tool's handle and head come after the first tool, so they lie on top where the two
 * cross.
 */
export const HowItWorksIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 25.137 24.211">
    <Path d="M18.3 6.3 6.6 17.7" strokeWidth={3} />
    <Path d="M20 1.4a3.1 3.1 0 1 0 3.6 3.6M4.9 22.6a3.1 3.1 0 1 0-3.6-3.6" fill="none" strokeWidth={2.5} />
    <Circle cx={20.6} cy={4.4} r={1.8} stroke="none" />
    <Path d="m9 8.6 13 13" strokeWidth={3} />
    <Path d="M1.4 8.1 8 1.5a1 1 0 0 1 1.4 0L12 4.1a1 1 0 0 1 0 1.4l-6.6 6.6a1 1 0 0 1-1.4 0L1.4 9.5a1 1 0 0 1 0-1.4z" />
  </Drawing>
);

export const FAQIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 27.625 22">
    <Path d="M19.8 7.6c4 .5 7 3 7 6.1 0 1.9-1.1 3.5-2.7 4.7l.8 2.8-3.7-1.5c-4.2.6-7.5-.8-9-3" fill="none" />
    <Path d="M10.2.8c5.3 0 9.4 3.1 9.4 7s-4.1 7-9.4 7q-1.5 0-2.9-.3L3 17.2l.8-4.4C2 11.6.8 9.8.8 7.8c0-3.9 4.1-7 9.4-7z" />
    <Path d="M8 6.1a2.2 2.2 0 1 1 3.3 1.9c-.8.4-1.1.7-1.1 1.4m0 2.3v.01" fill="none" />
  </Drawing>
);
