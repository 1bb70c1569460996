import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { colors } from '@/core/theme';

interface Props {
  size: number;
  /** From `usePulse`. */
  growth: SharedValue<number>;
  children?: ReactNode;
}

/** Grows out of the middle of what it lies in while it fades. */
export function PulsingDisc({ size, growth, children }: Props) {
  const grown = useAnimatedStyle(
    () => ({ opacity: 1 - growth.get(), transform: [{ scale: growth.get() }] }),
    [growth],
  );
  const shape = {
    position: 'absolute',
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: colors.primary,
  } as const;
  return <Animated.View style={[shape, grown]}>{children}</Animated.View>;
}
