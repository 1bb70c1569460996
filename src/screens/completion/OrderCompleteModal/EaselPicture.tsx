import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

const ink = { stroke: colors.IconOutlineColor, strokeWidth: 4, strokeLinejoin: 'round' } as const;

/** A painting on its easel: with a brush still at it, or finished. */
export const EaselPicture = ({ finished = false }: { finished?: boolean }) => (
  <Svg width={200} height={160} viewBox="0 0 200 160" style={{ alignSelf: 'center' }}>
    <Circle cx={100} cy={80} r={78} fill={colors.bgQuinary} />
    <G fill="none" {...ink} strokeLinecap="round">
      <Path d="M100 14v12M72 116 56 150M128 116l16 34M100 122v24" />
    </G>
    <Rect x={48} y={26} width={104} height={84} rx={3} fill={colors.white} {...ink} />
    <Path d="M50 96q20-26 42-10t58-14v36H50z" fill={colors.IconFillColor} />
    <Circle cx={124} cy={52} r={11} fill={colors.sungoldColor} />
    <Rect x={48} y={26} width={104} height={84} rx={3} fill="none" {...ink} />
    <Path d="M40 114h120" {...ink} strokeWidth={7} strokeLinecap="round" />
    {finished ? (
      <G {...ink}>
        <Circle cx={154} cy={34} r={19} fill={colors.green} />
        <Path d="m145 34 7 7 12-14" fill="none" stroke={colors.white} strokeWidth={5} strokeLinecap="round" />
      </G>
    ) : (
      <G transform="rotate(38 104 88)" {...ink} strokeWidth={3}>
        <Path d="M99 80h10v-48q-5-8-10 0z" fill={colors.peachColor} />
        <Path d="M98 80h12v7H98z" fill={colors.stormColor} />
        <Path d="M98 87h12q1 10-6 18-7-8-6-18z" fill={colors.IconOutlineColor} />
      </G>
    )}
  </Svg>
);
