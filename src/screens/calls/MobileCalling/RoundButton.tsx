import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { colors } from '@/core/theme';
import { IconButton } from '@/widgets';

interface Props {
  label: string;
  on: boolean;
  onPress: () => void;
  Icon: ComponentType<{ width: number; height: number; filledColor: string }>;
}

/** Switches something of the call on and off. */
export const RoundButton = ({ label, on, onPress, Icon }: Props) => (
  <IconButton
    label={label}
    accessibilityState={{ selected: on }}
    onPress={onPress}
    style={[styles.button, on && styles.on]}
  >
    <Icon width={26} height={26} filledColor={on ? colors.white : colors.black} />
  </IconButton>
);

const styles = StyleSheet.create({
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgPrimary,
  },
  on: { backgroundColor: colors.primary },
});
