import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

/** Screen readers hear from the row that it is chosen. */
export const CheckMark = ({ color = colors.primary }: { color?: string }) => (
  <Svg width={15} height={13} viewBox="0 0 15 13" aria-hidden>
    <Path
      d="m1.5 7 4 4 8-9.5"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
