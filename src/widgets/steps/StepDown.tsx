import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { layoutStyles } from '@/core/theme';

import { DottedLine } from './DottedLine';
import { colourOf, StepMark, type TrackedStep } from './StepMark';

/** `next` is missing at the last step. */
export function StepDown({ step, next }: { step: TrackedStep; next: TrackedStep | undefined }) {
  const date = formatDate(step.date, 'MMM D, YYYY');
  return (
    <View style={styles.row}>
      <View style={styles.way}>
        <StepMark done={step.done} />
        {next && <DottedLine color={colourOf(next.done)} />}
      </View>
      <View style={[styles.words, next && styles.between]}>
        <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>{step.label}</Text>
        {date !== '' && <Text style={layoutStyles.regularTxtExtraSmall}>{date}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  way: { alignItems: 'center', gap: 2, paddingTop: 4 },
  words: { flex: 1 },
  // Steps keep their distance when one has no date.
  between: { minHeight: 62, paddingBottom: 12 },
});
