/*
 * Draws one step of the timeline, with its marker and a dotted line on the left and its words on
 * the right. It decides nothing about the payment: the mark, the paleness and the optional texts
 * all come ready in `step`, and a field that is undefined takes up no room.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';
import { DottedLine, type Pulse } from '@/widgets';

import { Marker } from './Marker';
import type { Step } from './steps';

interface Props {
  step: Step;
  /**
   * Leaves out the dotted line, which would otherwise lead from the last marker to nothing.
   */
  isLast: boolean;
  /**
   * Passed on to the marker, which uses it only while the step is active.
   */
  pulse: Pulse;
}

export const TimelineStep = ({ step, isLast, pulse }: Props) => (
  <View style={styles.row}>
    <View style={styles.way}>
      <Marker mark={step.mark} pulse={pulse} />
      {!isLast && <DottedLine color={colors.black} />}
    </View>
    <View style={[styles.words, !step.reached && styles.ahead]}>
      <Text style={styles.title}>{step.title}</Text>
      {step.time && <Text style={styles.time}>{step.time}</Text>}
      <Text style={styles.text}>
        {step.text}
        {step.date && <Text style={layoutStyles.semiBoldTxt}>{step.date}</Text>}
      </Text>
      {step.hint && <Text style={styles.hint}>{step.hint}</Text>}
      {step.failure && <Text style={[styles.text, layoutStyles.redTxt]}>{step.failure}</Text>}
    </View>
  </View>
);

/**
 * The base of the text styles below. It has to be spread first, because `title` then replaces the
 * regular font with the semi-bold one.
 */
const text = { fontFamily: fonts.bodyRegular, color: colors.black };

/**
 * `ahead` is put on the words alone, so the marker of a step that isn't reached keeps its full
 * strength.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  way: { alignItems: 'center' },
  words: { flex: 1, paddingTop: 5, paddingBottom: 20, gap: 4 },
  ahead: { opacity: 0.5 },
  title: {
    ...text,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeThree,
  },
  time: {
    ...text,
    alignSelf: 'flex-start',
    backgroundColor: colors.bgPrimary,
    borderRadius: 10,
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: 8,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeSix,
  },
  text: { ...text, fontSize: fonts.paraSizeFour, lineHeight: fonts.lineHeightParaSizeFour },
  hint: { ...text, fontSize: fonts.paraSizeFive, lineHeight: fonts.lineHeightParaSizeFive },
});
