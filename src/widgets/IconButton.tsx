import type { ComponentProps, ReactNode } from 'react';
import { ActivityIndicator, type GestureResponderEvent, type PressableProps } from 'react-native';

import { colors } from '@/core/theme';

import { Pressable } from './Pressable';

interface Props extends Omit<
  ComponentProps<typeof Pressable>,
  'accessibilityLabel' | 'accessibilityRole' | 'children'
> {
  /** What it does, for people who can't see the drawing. */
  label: string;
  /** A spinner stands in place of the drawing, and presses do nothing. */
  busy?: boolean;
  spinnerColor?: string;
  /** It takes away what it stands beside, and the next one moves under the finger. */
  removes?: boolean;
  children?: ReactNode;
}

/** Until the seller has seen what was taken away. */
const PAUSE = 500;
let removedAt = -PAUSE;

const withPause = (remove: PressableProps['onPress']) => (event: GestureResponderEvent) => {
  const now = performance.now();
  if (now - removedAt < PAUSE) return;
  removedAt = now;
  remove?.(event);
};

/** A button that shows nothing but a drawing. */
export const IconButton = ({
  label,
  busy = false,
  spinnerColor = colors.primary,
  removes = false,
  disabled,
  children,
  onPress,
  ...button
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    aria-busy={busy}
    disabled={busy || disabled}
    onPress={removes ? withPause(onPress) : onPress}
    {...button}
  >
    {busy ? <ActivityIndicator size="small" color={spinnerColor} /> : children}
  </Pressable>
);
