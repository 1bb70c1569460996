import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { colors } from '@/core/theme';

import { Card } from './Card';
import { seenCards } from './rules';

import type { Picture } from '.';

/** As high as all that stands above and below the stack. */
const OTHERS = 380;

interface Props {
  pictures: Picture[];
  top: number;
  onTop: (index: number) => void;
}

/** Large cards on each other, which the seller flings to either side. */
export function Stack({ pictures, top, onTop }: Props) {
  const { width, height } = useWindowDimensions();
  // A card grows as it leaves, for which there is room on most phones.
  const room = Math.min(width * 1.14, Math.max(width * 0.84, height - OTHERS));
  const position = useSharedValue(top);

  useEffect(() => {
    // Further away there are no cards to fly past.
    const isNext = Math.abs(position.get() - top) < 1.5;
    position.set(isNext ? withSpring(top) : top);
  }, [position, top]);

  function turn(by: number) {
    if (pictures[top + by]) onTop(top + by);
  }
  // However fast; up and down moves the page.
  const fling = Gesture.Pan()
    .activeOffsetX([-20, 20])
    .failOffsetY([-15, 15])
    .onEnd(({ translationX }) => {
      scheduleOnRN(turn, translationX < 0 ? 1 : -1);
    });

  return (
    <GestureDetector gesture={fling} touchAction="pan-y">
      <View style={[styles.stack, { height: room }]}>
        {seenCards(top, pictures.length).map((index, place, { length }) => (
          <Card
            key={pictures[index].id}
            index={index}
            picture={pictures[index].picture}
            size={width * 0.76}
            level={length - place}
            position={position}
            isTop={index === top}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  stack: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
