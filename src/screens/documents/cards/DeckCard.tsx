import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { layoutStyles } from '@/core/theme';
import { unreachable } from '@/widgets';

interface Props {
  index: number;
  /** The first card lies on top. */
  level: number;
  /** Which card is in front; between two of them while they move. */
  position: SharedValue<number>;
  step: number;
  isFront: boolean;
  onHeight: (height: number) => void;
  children: ReactNode;
}

export function DeckCard({ index, level, position, step, isFront, onHeight, children }: Props) {
  const placed = useAnimatedStyle(() => {
    // One that has been passed, the one in front, and the next.
    const places = [-1, 0, 1];
    const place = index - position.get();
    return {
      opacity: Math.max(0, interpolate(place, places, [0, 1, 2 / 3])),
      transform: [
        { translateX: interpolate(place, places, [-350, 0, step]) },
        { scale: interpolate(place, places, [1.3, 1, 0.8]) },
      ],
    };
  });

  return (
    <Animated.View
      {...unreachable(!isFront)}
      pointerEvents={isFront ? 'auto' : 'none'}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[layoutStyles.boxShadowCustom, styles.card, { zIndex: level }, placed]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 20,
    left: '7.5%',
    width: '85%',
    borderRadius: 10,
  },
});
