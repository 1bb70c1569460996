import type { ReactNode, Ref } from 'react';
import { StyleSheet, type View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

import { IconButton } from './IconButton';

interface Props {
  label: string;
  onPress: () => void;
  ref?: Ref<View>;
  /** The drawing. */
  children: ReactNode;
}

/** In the lower corner of a page. What scrolls ends above it, so that it covers nothing. */
export const CornerButton = ({ children, ...button }: Props) => (
  <IconButton
    {...button}
    style={({ pressed }) => [layoutStyles.boxShadowCustom, styles.button, pressed && styles.pressed]}
  >
    {children}
  </IconButton>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    marginVertical: 10,
    marginRight: 20,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.secondary,
  },
  pressed: { opacity: 0.7 },
});
