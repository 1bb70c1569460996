/*
 * Draws the round marker beside a step: a filled disc with a check mark when completed, otherwise
 * a ring, which is empty while pending and holds one pulsing disc for each entry of `pulse` while
 * active.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { PulsingDisc, type Pulse } from '@/widgets';
import { CheckMark } from '@/widgets/form';

import type { Mark } from './steps';

const SIZE = 32;

export const Marker = ({ mark, pulse }: { mark: Mark; pulse: Pulse }) => (
  <View style={[styles.marker, mark === 'completed' ? styles.completed : styles.ring]}>
    {mark === 'completed' && <CheckMark color={colors.black} />}
    {mark === 'active' &&
      pulse.map((growth, index) => <PulsingDisc key={index} size={SIZE} growth={growth} />)}
  </View>
);

/**
 * Half of the size as radius makes a circle: 32 wide gives 16.
 */
const round = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };

const styles = StyleSheet.create({
  marker: { ...round, alignItems: 'center', justifyContent: 'center' },
  completed: { backgroundColor: colors.lemonColor },
  ring: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.black },
});
