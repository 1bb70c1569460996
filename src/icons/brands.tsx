/*
 * Draws the marks of sign-in services and social networks, and the marketplace's payment card. The
 * colours belong to the marks, so `filledColor` is left out of the props everywhere but in
 * `AppleIcon`, which has a single shape. Most go through `Drawing` with the solid ink and set a
 * fill on each shape; the Instagram mark builds its own `Svg` around two gradients. What is marked
 * as hidden is skipped by screen readers.
 */
import { useId } from 'react';
import { Circle, Defs, G, Path, RadialGradient, Rect, Stop, Svg, Text } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, type IconProps } from './Drawing';

/**
 * Four pieces in four fixed colours that meet in a ring. They share their corner points, so moving
 * one edge means moving its neighbour's too.
 */
export const GoogleIcon = ({ width, height }: IconProps) => (
  <Drawing width={width} height={height} box="0 0 48 48" ink="solid">
    <Path
      fill="#4285F4"
      d="M45.1 24.5c0-1.600-.1-2.800-.4-4H24v7.300h12.100c-.2 1.900-1.600 4.800-4.500 6.700l6.500 5.100c4.200-3.900 7-9.600 7-15.100z"
    />
    <Path
      fill="#34A853"
      d="M24 46c5.900 0 10.900-2 14.500-5.300l-6.900-5.400c-1.900 1.300-4.400 2.200-7.600 2.200-5.800 0-10.700-3.900-12.500-9.200l-7.100 5.500C8 41 15.400 46 24 46z"
    />
    <Path
      fill="#FBBC05"
      d="M11.500 28.300c-.5-1.400-.7-2.800-.7-4.300s.3-2.900.7-4.300l-7.100-5.500C2.900 17.200 2 20.500 2 24s.9 6.800 2.400 9.800z"
    />
    <Path
      fill="#EA4335"
      d="M24 10.500c4.100 0 6.900 1.800 8.500 3.300l6.200-6C34.900 4.200 29.900 2 24 2 15.400 2 8 7 4.400 14.200l7.100 5.500c1.800-5.300 6.700-9.200 12.500-9.200z"
    />
  </Drawing>
);

/**
 * One path with the leaf as a second part, so both take the same colour.
 */
export const AppleIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="solid">
    <Path d="M17.1 12.700c0-2.300 1.900-3.400 2-3.500-1.100-1.600-2.800-1.800-3.400-1.800-1.400-.1-2.800.9-3.500.9s-1.800-.8-3-.8c-1.500 0-2.900.9-3.700 2.300-1.600 2.700-.4 6.800 1.100 9 .8 1.100 1.700 2.300 2.800 2.200 1.100 0 1.600-.7 2.900-.7s1.800.7 3 .7 2-1.100 2.700-2.100c.9-1.200 1.200-2.400 1.200-2.500 0 0-2.100-.9-2.100-3.700zM14.900 5.900c.6-.8 1-1.800.9-2.900-.9 0-2 .6-2.600 1.300-.6.7-1.100 1.700-.9 2.800 1 .1 2-.5 2.600-1.200z" />
  </Drawing>
);

/** A payment card that belongs to the marketplace. */
export const PayCardIcon = ({ width, height }: IconProps) => (
  <Drawing width={width} height={height} box="0 0 3015 1745" ink="solid" hidden>
    <Rect
      x={45}
      y={45}
      width={2925}
      height={1655}
      rx={190}
      fill={colors.white}
      stroke={colors.black}
      strokeWidth={90}
    />
    <Path d="M90 330H2925V640H90z" fill={colors.black} />
    <Path d="M1560 640H2060L1290 1655H790z" fill={colors.lemonColor} />
    <G transform="translate(1262 1500) rotate(-52.8)">
      <Text fontSize={250} fontWeight="bold" fill={colors.black}>
        QUELLARY
      </Text>
    </G>
    <Path d="M270 1330h420" stroke={colors.black} strokeWidth={90} strokeLinecap="round" />
    <G stroke={colors.black} strokeWidth={60}>
      <Circle cx={2330} cy={1290} r={210} fill={colors.white} />
      <Circle cx={2580} cy={1290} r={210} fill={colors.lemonColor} />
    </G>
  </Drawing>
);

/**
 * The id goes into the names of both gradients and into the fills that refer to them, so these
 * have to change together.
 */
export function InstagramLogoIcon({ width, height }: IconProps) {
  // A browser looks for a gradient in the first drawing that has one of that name, also where that isn't shown.
  const id = useId();
  // The square is painted twice. The warm gradient is opaque and comes first; the blue one fades
  // to nothing at its rim and lets the warm one through. In the other order the blue would be
  // hidden. `userSpaceOnUse` measures the centres in units of the view box, which is why they can
  // lie outside it: the blue one starts at x = -25 with a radius of 90, so at its own height it
  // has faded out by x = 65.
  return (
    <Svg width={width} height={height} viewBox="0 0 152 152" aria-hidden>
      <Defs>
        <RadialGradient id={`${id}sun`} cx={40} cy={163} r={151} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#FFDD55" />
          <Stop offset={0.1} stopColor="#FFDD55" />
          <Stop offset={0.5} stopColor="#FF543E" />
          <Stop offset={1} stopColor="#C837AB" />
        </RadialGradient>
        <RadialGradient id={`${id}sky`} cx={-25} cy={11} r={90} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#3771C8" />
          <Stop offset={0.13} stopColor="#3771C8" />
          <Stop offset={1} stopColor="#6600FF" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={152} height={152} rx={34} fill={`url(#${id}sun)`} />
      <Rect width={152} height={152} rx={34} fill={`url(#${id}sky)`} />
      <G fill="none" stroke="#fff" strokeWidth={10}>
        <Rect x={25} y={25} width={102} height={102} rx={30} />
        <Circle cx={76} cy={76} r={24} />
      </G>
      <Circle cx={106} cy={46} r={6.5} fill="#fff" />
    </Svg>
  );
}

/**
 * The disc fills the box from edge to edge, and the white letter over it runs down to 60, the foot
 * of the disc.
 */
export const FacebookLogoIcon = ({ width, height }: IconProps) => (
  <Drawing width={width} height={height} box="0 0 60 60" ink="solid" hidden>
    <Circle cx={30} cy={30} r={30} fill="#1877F2" />
    <Path
      d="M26 60V38.5h-7.5V30H26v-6.500c0-7.500 4.400-11.500 11.200-11.500 3.200 0 6.600.6 6.600.6V20h-3.700c-3.700 0-4.900 2.300-4.900 4.700V30h8.300l-1.300 8.500h-7V60z"
      fill="#fff"
    />
  </Drawing>
);
