import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { colors } from '@/core/theme';
import { QlyImage } from '@/widgets';

interface Props {
  index: number;
  picture: string | undefined;
  size: number;
  /** Each card lies on the ones that follow it. */
  level: number;
  /** Which card is on top; between two of them while they move. */
  position: SharedValue<number>;
  isTop: boolean;
}

export function Card({ index, picture, size, level, position, isTop }: Props) {
  const placed = useAnimatedStyle(() => {
    // Behind the top card they peek out to the right, smaller and paler; passed ones leave to the left.
    const behind = index - position.get();
    const isPassed = behind < 0;
    return {
      opacity: Math.max(0, isPassed ? 1 + behind : 1 - behind / 3),
      transform: [
        { translateX: behind * (isPassed ? 100 : 50) },
        { scale: 1 - behind * (isPassed ? 0.3 : 0.2) },
      ],
    };
  });

  return (
    <Animated.View
      aria-hidden={!isTop}
      style={[styles.card, { width: size, height: size, zIndex: level }, placed]}
    >
      <QlyImage url={picture} passedFrom="portfolio" style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    borderRadius: 12,
    backgroundColor: colors.white,
    shadowColor: '#171717',
    shadowOffset: { width: 1, height: 1 },
    shadowOpacity: 0.09,
    shadowRadius: 4,
    elevation: 2,
  },
  picture: { flex: 1, borderRadius: 12 },
});
