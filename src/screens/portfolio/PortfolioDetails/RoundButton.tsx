import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { colors } from '@/core/theme';
import type { IconProps } from '@/icons';
import { IconButton } from '@/widgets';

interface Props {
  label: string;
  Icon: ComponentType<IconProps>;
  onPress: () => void;
  /** For what takes something away. */
  isRed?: boolean;
}

export const RoundButton = ({ label, Icon, onPress, isRed = false }: Props) => (
  <IconButton
    label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, isRed && styles.red, pressed && styles.pressed]}
  >
    <Icon width={17} height={17} filledColor={isRed ? colors.customRed : colors.black} />
  </IconButton>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 35,
    height: 35,
    borderRadius: 17.5,
    backgroundColor: colors.bgQuinary,
  },
  red: { backgroundColor: colors.bgcustomRedTwo },
  pressed: { opacity: 0.7 },
});
