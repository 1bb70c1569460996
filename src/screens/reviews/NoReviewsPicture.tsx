import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';
import { StarIcon } from '@/icons';

/** Speech bubbles that nobody has filled yet. */
export const NoReviewsPicture = () => (
  <Svg width={290} height={200} viewBox="0 0 290 200">
    <Circle cx={145} cy={100} r={92} fill={colors.bgQuinary} />
    <G fill={colors.white} stroke={colors.IconOutlineColor} strokeWidth={4} strokeLinejoin="round">
      <Path d="M48 34h132a8 8 0 0 1 8 8v52a8 8 0 0 1-8 8H92l-22 20v-20H48a8 8 0 0 1-8-8V42a8 8 0 0 1 8-8z" />
      <Path
        d="M128 112h114a8 8 0 0 1 8 8v36a8 8 0 0 1-8 8h-14v18l-20-18h-80a8 8 0 0 1-8-8v-36a8 8 0 0 1 8-8z"
        fill={colors.IconFillColor}
      />
    </G>
    <G fill={colors.bgPrimary}>
      <Rect x={140} y={128} width={90} height={6} rx={3} fill={colors.IconOutlineColor} />
      <Rect x={140} y={142} width={56} height={6} rx={3} fill={colors.IconOutlineColor} />
    </G>
    {[0, 1, 2, 3, 4].map((star) => (
      <G key={star} x={56 + star * 24} y={56}>
        <StarIcon width={22} height={22} filledColor={colors.bgSecondary} />
      </G>
    ))}
  </Svg>
);
