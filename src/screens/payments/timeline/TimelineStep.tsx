import { StyleSheet, Text, View } from 'react-native';
import { Line, Svg } from 'react-native-svg';

import { colors, fonts, layoutStyles } from '@/core/theme';

import { Marker } from './Marker';
import type { Step } from './steps';
import type { Pulse } from './usePulse';

interface Props {
  step: Step;
  isLast: boolean;
  pulse: Pulse;
}

/** iOS draws no dotted border on one side alone. */
const Dots = () => (
  <View style={styles.dots}>
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Line
        x1={1}
        y1={3}
        x2={1}
        y2="100%"
        stroke={colors.black}
        strokeWidth={2}
        strokeLinecap="round"
        strokeDasharray="0 5"
      />
    </Svg>
  </View>
);

export const TimelineStep = ({ step, isLast, pulse }: Props) => (
  <View style={styles.row}>
    <View style={styles.way}>
      <Marker mark={step.mark} pulse={pulse} />
      {!isLast && <Dots />}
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

const text = { fontFamily: fonts.bodyRegular, color: colors.black };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  way: { alignItems: 'center' },
  dots: { flex: 1, width: 2 },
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
