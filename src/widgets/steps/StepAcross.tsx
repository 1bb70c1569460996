import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { growth, layoutStyles } from '@/core/theme';

import { DottedLine } from './DottedLine';
import { colourOf, StepMark, type TrackedStep } from './StepMark';

/** Keeps a step without a date level with the others. */
const EMPTY_LINE = '\u00a0';

interface Props {
  step: TrackedStep;
  isFirst: boolean;
  isLast: boolean;
}

/** The line of a step reaches to the edges of its share of the row. */
export function StepAcross({ step, isFirst, isLast }: Props) {
  const colour = colourOf(step.done);
  const text = [layoutStyles.regularTxtExtraSmall, isLast ? styles.right : !isFirst && styles.centre];
  return (
    <View style={styles.step}>
      <Text maxFontSizeMultiplier={growth.inPlace} style={[text, layoutStyles.semiBoldTxt]}>
        {step.label}
      </Text>
      <View style={styles.way}>
        {!isFirst && <DottedLine across color={colour} />}
        <StepMark done={step.done} />
        {!isLast && <DottedLine across color={colour} />}
      </View>
      <Text maxFontSizeMultiplier={growth.inPlace} style={text}>
        {formatDate(step.date, 'MMM D, YYYY') || EMPTY_LINE}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, justifyContent: 'flex-end' },
  way: { flexDirection: 'row', alignItems: 'center', gap: 2, marginVertical: 6 },
  centre: { textAlign: 'center' },
  right: { textAlign: 'right' },
});
