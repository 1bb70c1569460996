import { StyleSheet, View } from 'react-native';

import type { ServerDate } from '@/core/records';
import { colors } from '@/core/theme';

export interface TrackedStep {
  label: string;
  done: boolean;
  date?: ServerDate;
}

export const colourOf = (done: boolean) => (done ? colors.green : colors.stormColor);

export const StepMark = ({ done }: { done: boolean }) => (
  <View
    role="img"
    accessibilityLabel={done ? 'Done' : 'Not done yet'}
    style={[styles.mark, { backgroundColor: colourOf(done) }]}
  />
);

const styles = StyleSheet.create({ mark: { width: 16, height: 16, borderRadius: 8 } });
