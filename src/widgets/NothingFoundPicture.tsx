import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

/** An empty frame under a looking glass. */
export function NothingFoundPicture({ size = 200 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 200 200">
      <Circle cx={100} cy={100} r={84} fill={colors.bgQuinary} />
      <G fill={colors.white} stroke={colors.IconOutlineColor} strokeWidth={4} strokeLinejoin="round">
        <Rect x={48} y={52} width={92} height={84} rx={6} />
        <Rect x={60} y={64} width={68} height={60} rx={2} fill={colors.IconFillColor} />
        <Path d="M70 52 L94 34 L118 52" fill="none" />
        <Circle cx={94} cy={33} r={3} fill={colors.IconOutlineColor} />
        <Circle cx={128} cy={122} r={26} />
        <Path d="M147 141 L166 160" strokeWidth={9} strokeLinecap="round" />
      </G>
      <Path
        d="M119 113 L137 131 M137 113 L119 131"
        stroke={colors.IconInactiveColor}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
