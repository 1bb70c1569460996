/*
 * Draws one labelled button of the tour; `isMain` picks the frame and the text style together, and
 * a button without it is drawn as a secondary one.
 */
import { Text } from 'react-native';

import { tourStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

interface Props {
  label: string;
  isMain?: boolean;
  onPress: () => void;
}

export const StepButton = ({ label, isMain = false, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={isMain ? tourStyles.actionPrimaryBtn : tourStyles.actionSecondaryBtn}
  >
    <Text style={isMain ? tourStyles.actionPrimaryBtnTxt : tourStyles.actionSecondaryBtnTxt}>{label}</Text>
  </Pressable>
);
