import { Circle, Ellipse, G, Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

/** A bell that sleeps. */
export const NoNotificationsPicture = () => (
  <Svg width={220} height={180} viewBox="0 0 220 180">
    <Circle cx={110} cy={92} r={80} fill={colors.bgQuinary} />
    <Ellipse cx={110} cy={156} rx={46} ry={5} fill={colors.bgPrimary} />
    <G stroke={colors.IconOutlineColor} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M97 131a13 13 0 0 0 26 0" fill={colors.white} />
      <Path
        d="M110 48c-23 0-36 17-36 39 0 25-6 33-14 42h100c-8-9-14-17-14-42 0-22-13-39-36-39z"
        fill={colors.IconFillColor}
      />
      <Path d="M110 48v-8" />
      <Path d="M88 94q6 6 12 0M120 94q6 6 12 0" fill="none" />
      <Path d="M154 50h14l-14 16h14M176 26h10l-10 12h10" fill="none" strokeWidth={3} />
    </G>
  </Svg>
);
