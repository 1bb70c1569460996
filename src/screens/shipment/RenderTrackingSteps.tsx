/*
 * Draws the stages of a delivery as rows over a vertical bar that fills with the progress. Both
 * come from one call of stepsOf, and the button below hands the wish for more details to the
 * parent.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScanEvent } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

import { stepsOf } from './rules';
import { StepRow } from './StepRow';

interface Props {
  scans: ScanEvent[];
  indented?: boolean;
  onMore: () => void;
}

export function RenderTrackingSteps({ scans, indented = false, onMore }: Props) {
  const { steps, progress } = stepsOf(scans);
  // Green is kept for exactly 100; anything less has the other colour, for the bar and the active
  // step alike.
  const colour = progress === 100 ? colors.green : colors.forestColor;
  return (
    <View style={indented && styles.indented}>
      <View>
        <View style={styles.track}>
          <View style={[styles.bar, { height: `${progress}%`, backgroundColor: colour }]} />
        </View>
        {steps.map((step) => (
          <StepRow key={step.label} step={step} colour={colour} />
        ))}
      </View>
      <Pressable accessibilityRole="button" style={styles.more} onPress={onMore}>
        <Text style={[layoutStyles.regularTxtSmall, layoutStyles.textDecorationUnderline]}>
          View More Details
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * The track stretches over the rows alone, as the button is outside their View. Its centre is at
 * 12 + 16 / 2 = 20, the middle of the 40 wide mark column in StepRow.
 */
const styles = StyleSheet.create({
  indented: { paddingLeft: 12 },
  track: {
    position: 'absolute',
    left: 12,
    top: 0,
    bottom: 0,
    width: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#e3e3e3',
  },
  bar: { width: 16, borderRadius: 8 },
  more: { alignSelf: 'flex-start', marginVertical: 12 },
});
