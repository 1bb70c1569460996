/*
 * Draws the icon in the units of its viewBox, so shapes keep their proportions at every size. The
 * outline is 90 thick and runs along its middle, hence the inset of 45: 45 + 2925 + 45 fills the
 * width of 3015.
 */
import { Circle, G, Path, Rect, Svg, Text } from 'react-native-svg';

import { colors } from '@/core/theme';

/**
 * The drawing is fitted whole into this box: at 32 by 32 it is 32 wide but only about 18.5 high,
 * centred between empty bands.
 */
interface Props {
  width?: number;
  height?: number;
}

/** A payment card that belongs to the marketplace. */
export const PayCardIcon = ({ width = 32, height = 32 }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 3015 1745" aria-hidden>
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
  </Svg>
);
