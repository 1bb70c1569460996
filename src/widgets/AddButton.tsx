import { StyleSheet } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { PlusIcon } from '@/icons';

import { IconButton } from './IconButton';

interface Props {
  label: string;
  onPress: () => void;
}

/** Floats over what can be added to. */
export const AddButton = ({ label, onPress }: Props) => (
  <IconButton
    label={label}
    onPress={onPress}
    style={({ pressed }) => [layoutStyles.boxShadowCustom, styles.button, pressed && styles.pressed]}
  >
    <PlusIcon />
  </IconButton>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.secondary,
  },
  pressed: { opacity: 0.7 },
});
