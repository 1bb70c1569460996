import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

import { IconButton } from './IconButton';

interface Props {
  label: string;
  onPress: () => void;
  /** The drawing. */
  children: ReactNode;
}

/** Floats over the corner of a page. */
export const FloatingButton = ({ label, onPress, children }: Props) => (
  <IconButton
    label={label}
    onPress={onPress}
    style={({ pressed }) => [layoutStyles.boxShadowCustom, styles.button, pressed && styles.pressed]}
  >
    {children}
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
