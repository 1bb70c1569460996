import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

export const DownMark = () => (
  <Svg width={12} height={8} viewBox="0 0 12 8">
    <Path
      d="M1.5 1h9a.6.6 0 0 1 .45 1L6.45 7.1a.6.6 0 0 1-.9 0L1.05 2a.6.6 0 0 1 .45-1z"
      fill={colors.secondaryBlack}
    />
  </Svg>
);

export const SearchMark = () => (
  <Svg width={22} height={22} viewBox="0 0 22 22">
    <Path
      d="M9.5 2a7.5 7.5 0 1 0 0 15a7.5 7.5 0 1 0 0-15zM15 15l5.25 5.25"
      fill="none"
      stroke={colors.secondaryBlack}
      strokeWidth={1.75}
      strokeLinecap="round"
    />
  </Svg>
);
