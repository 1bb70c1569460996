import { Path } from 'react-native-svg';
import { colors } from '@/core/theme';
import { Drawing, type IconProps } from './Drawing';

export const BackIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 12" unit={16 / 22} ink="lines" filledColor={colors.secondaryBlack}>
    <Path d="M20.5 8.25h-19M8 1.5 1.25 8.25 8 15" />
  </Drawing>
);
