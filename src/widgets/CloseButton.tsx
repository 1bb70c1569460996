import type { StyleProp, ViewStyle } from 'react-native';

import { colors, modalStyles } from '@/core/theme';
import { CloseIcon } from '@/icons';

import { IconButton } from './IconButton';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The cross in the corner of dialogs and sheets. */
export function CloseButton({ onPress, style = modalStyles.modalCloseBtn }: Props) {
  return (
    <IconButton label="Close" onPress={onPress} style={style}>
      <CloseIcon width={30} height={30} filledColor={colors.IconInactiveColor} />
    </IconButton>
  );
}
