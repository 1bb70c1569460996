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

/** Floats over the lower corner of the page that it stands below. What scrolls there ends with `cornerRoom`. */
export const CornerButton = ({ children, ...button }: Props) => (
  <IconButton
    {...button}
    style={({ pressed }) => [layoutStyles.boxShadowCustom, styles.button, pressed && styles.pressed]}
  >
    {children}
  </IconButton>
);

const SIZE = 56;
const EDGE = 10;

/** Below the last row of what scrolls under the button, so that the row can be scrolled free of it. */
export const cornerRoom = { paddingBottom: EDGE + SIZE + EDGE };

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    // It takes no room of its own.
    marginTop: -SIZE - EDGE,
    marginBottom: EDGE,
    marginRight: 20,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.secondary,
  },
  pressed: { opacity: 0.7 },
});
