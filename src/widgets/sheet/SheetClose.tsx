import { View, type StyleProp, type ViewStyle } from 'react-native';

import { actionSheetStyles } from '@/core/theme';

import { CloseButton } from '../CloseButton';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The cross above what a sheet holds. */
export const SheetClose = ({ onPress, style }: Props) => (
  <View style={[actionSheetStyles.ActionsheetCloseBtnContainer, style]}>
    <CloseButton onPress={onPress} style={actionSheetStyles.ActionsheetCloseBtn} />
  </View>
);
