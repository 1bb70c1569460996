import type { StyleProp, ViewStyle } from 'react-native';

import { colors, modalStyles } from '@/core/theme';
import { CloseIcon } from '@/icons';

import { IconButton } from './IconButton';

interface Props {
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The cross in the corner of dialogs and sheets. */
export function CloseButton({ onPress, disabled, style = modalStyles.modalCloseBtn }: Props) {
  return (
    <IconButton
      label="Close"
      disabled={disabled}
      onPress={onPress}
      style={[style, disabled && { opacity: 0.3 }]}
    >
      <CloseIcon width={30} height={30} filledColor={colors.IconInactiveColor} />
    </IconButton>
  );
}
