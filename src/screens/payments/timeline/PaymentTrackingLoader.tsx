/*
 * A grey placeholder shown while a timeline loads: a block for the notice, then rows of a round
 * marker, a line and three bars of text. Screen readers hear only its label and the progress role,
 * as the shapes hold no words.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

/**
 * One entry for each row. Rows 0 to 2 draw a line below their marker; row 3 gets an uncoloured
 * spacer of the same height, 45, so all the rows stay equally tall.
 */
const STEPS = [0, 1, 2, 3];

/** Laid out like the timeline that takes its place. */
export const PaymentTrackingLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading the payment">
    <View style={styles.notice} />
    {STEPS.map((step) => (
      <View key={step} style={styles.row}>
        <View style={styles.way}>
          <View style={styles.marker} />
          <View style={step < STEPS.length - 1 ? styles.line : styles.end} />
        </View>
        <View style={styles.words}>
          <View style={[styles.bar, styles.title]} />
          <View style={styles.bar} />
          <View style={styles.bar} />
        </View>
      </View>
    ))}
  </View>
);

const shape = { backgroundColor: colors.bgPrimary };

const styles = StyleSheet.create({
  notice: { ...shape, height: 80, borderRadius: 8, marginBottom: 30 },
  row: { flexDirection: 'row', gap: 12 },
  way: { alignItems: 'center' },
  marker: { ...shape, width: 40, height: 40, borderRadius: 20 },
  line: { ...shape, width: 6, height: 45 },
  end: { height: 45 },
  words: { flex: 1, paddingTop: 5, gap: 8 },
  bar: { ...shape, height: 8, borderRadius: 4 },
  title: { height: 15 },
});
