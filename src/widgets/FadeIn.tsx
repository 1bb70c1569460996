import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, { FadeIn as fade } from 'react-native-reanimated';

interface Props extends Pick<ViewProps, 'role' | 'aria-modal' | 'accessibilityLabel' | 'pointerEvents'> {
  /** In milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How everything that covers the screen appears. */
export const FadeIn = ({ duration = 200, ...view }: Props) => (
  <Animated.View entering={fade.duration(duration)} {...view} />
);
