import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { colors } from '@/core/theme';

import { DeckCard } from './DeckCard';
import { DeckEdge } from './DeckEdge';

const LOWEST = 500;

interface Props {
  cards: { key: string | number; card: ReactNode }[];
  /** What the cards show, as text: when it changes, the first one is in front again. */
  content: string;
  /** How far the next card peeks out. */
  step?: number;
}

/** Cards that lie on each other, the next one peeking out: the seller flips through them. */
export function Deck({ cards, content, step = 60 }: Props) {
  const [turned, setTurned] = useState({ content, front: 0 });
  const [height, setHeight] = useState(LOWEST);
  const position = useSharedValue(0);
  const front = turned.content === content ? turned.front : 0;
  useEffect(() => position.set(withSpring(front)), [position, front]);

  function turn(by: number) {
    if (cards[front + by]) setTurned({ content, front: front + by });
  }
  // A swipe, however fast; up and down moves the page.
  const swipe = Gesture.Pan()
    .activeOffsetX([-20, 20])
    .failOffsetY([-15, 15])
    .onEnd(({ translationX }) => {
      scheduleOnRN(turn, translationX < 0 ? 1 : -1);
    });

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.deck, { height: height * 1.1 }]}>
        {cards.map(({ key, card }, index) => (
          <DeckCard
            key={key}
            index={index}
            level={cards.length - index}
            position={position}
            step={step}
            isFront={index === front}
            onHeight={(its) => setHeight((highest) => Math.max(highest, its))}
          >
            {card}
          </DeckCard>
        ))}
        {cards.length > 1 && (
          <>
            <DeckEdge side="left" height={height} active={front > 0} onPress={() => turn(-1)} />
            <DeckEdge
              side="right"
              height={height}
              active={front < cards.length - 1}
              onPress={() => turn(1)}
            />
          </>
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  deck: { width: '100%', backgroundColor: colors.white, paddingVertical: 20, overflow: 'hidden' },
});
