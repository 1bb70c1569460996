/*
 * A small underlined link with an icon that calls `onPress`. Its touch area reaches 6 points
 * beyond what is drawn, as the text alone is a low target, and the caller's `style` comes last so
 * that it wins over the link's own layout.
 */
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { colors, fonts } from '@/core/theme';
import { TwoWayArrowsIcon } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Opens the way of a payment to the bank. */
export const TrackLink = ({ onPress, style }: Props) => (
  <Pressable accessibilityRole="button" hitSlop={6} onPress={onPress} style={[styles.link, style]}>
    <Text style={styles.text}>Track Your Payment</Text>
    <TwoWayArrowsIcon width={13} height={13} />
  </Pressable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 8 },
  text: {
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeFour,
    color: colors.fontColorTwo,
    textDecorationLine: 'underline',
    textDecorationStyle: 'dashed',
  },
});
