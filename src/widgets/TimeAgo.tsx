import { useState } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import type { ServerDate } from '@/core/records';
import { colors, fonts, growth } from '@/core/theme';
import { timeAgo } from '@/domain/timeAgo';

interface Props {
  lastDate: ServerDate | undefined;
  /** For whoever has reckoned it already. */
  label?: string;
  style?: StyleProp<TextStyle>;
}

/** Reckoned once: give it a new `key` to have it reckoned again. */
export function TimeAgo({ lastDate, label: known, style }: Props) {
  const [label] = useState(() => known ?? timeAgo(lastDate, new Date()));
  return (
    <Text numberOfLines={1} maxFontSizeMultiplier={growth.inPlace} style={[styles.text, style]}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
    color: colors.bgTernary,
  },
});
