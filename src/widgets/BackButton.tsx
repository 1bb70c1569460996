import type { StyleProp, ViewStyle } from 'react-native';

import { headerStyles } from '@/core/theme';
import { BackIcon } from '@/icons';

import { IconButton } from './IconButton';

interface Props {
  onPress: () => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** The arrow at the beginning of a header. */
export const BackButton = ({ onPress, label = 'Back', style }: Props) => (
  <IconButton label={label} onPress={onPress} style={[headerStyles.headerBackBtn, style]}>
    <BackIcon width={22} height={18} />
  </IconButton>
);
