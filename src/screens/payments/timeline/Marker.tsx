import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { colors } from '@/core/theme';
import { CheckMark } from '@/widgets/form';

import type { Mark } from './steps';
import type { Pulse } from './usePulse';

const SIZE = 32;

/** Grows out of the middle of its ring while it fades. */
function Disc({ growth }: { growth: SharedValue<number> }) {
  const grown = useAnimatedStyle(() => ({
    opacity: 1 - growth.get(),
    transform: [{ scale: growth.get() }],
  }));
  return <Animated.View style={[styles.disc, grown]} />;
}

export const Marker = ({ mark, pulse }: { mark: Mark; pulse: Pulse }) => (
  <View style={[styles.marker, mark === 'completed' ? styles.completed : styles.ring]}>
    {mark === 'completed' && <CheckMark color={colors.black} />}
    {mark === 'active' && pulse.map((growth, index) => <Disc key={index} growth={growth} />)}
  </View>
);

const round = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };

const styles = StyleSheet.create({
  marker: { ...round, alignItems: 'center', justifyContent: 'center' },
  completed: { backgroundColor: colors.lemonColor },
  ring: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.black },
  disc: { ...round, position: 'absolute', backgroundColor: colors.primary },
});
