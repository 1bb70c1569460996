/*
 * Draws a pressable label with a small triangle beside it, tinted while its filter narrows the
 * list. It holds no state: the caller supplies the text and the active flag and handles the press,
 * so apart from the pressed tint the look follows the props alone.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, fonts, growth } from '@/core/theme';
import { DownTriangleIcon } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  text: string;
  /** The list is narrowed by it. */
  isActive: boolean;
  onPress: () => void;
}

/**
 * The active tint wins over the pressed one: while isActive is true the style function doesn't
 * look at pressed, so a press tints an inactive button only.
 */
export const FilterTopButton = ({ text, isActive, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ selected: isActive }}
    aria-haspopup="dialog"
    onPress={onPress}
    style={({ pressed }) => [styles.button, isActive ? styles.active : pressed && styles.pressed]}
  >
    <Text maxFontSizeMultiplier={growth.large} style={styles.text}>
      {text}
    </Text>
    <DownTriangleIcon width={12} height={8} filledColor={colors.primary} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 38,
    paddingHorizontal: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.stormColor,
    backgroundColor: colors.white,
  },
  active: { backgroundColor: '#dae6f2' },
  pressed: { backgroundColor: colors.secondaryPrimary },
  text: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
    color: colors.primary,
    textTransform: 'capitalize',
  },
});
