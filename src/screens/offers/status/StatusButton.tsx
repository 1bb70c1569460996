import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet, Text, type View } from 'react-native';

import { colors, fonts } from '@/core/theme';
import { Pressable } from '@/widgets';

export interface StatusButtonProps {
  ref?: Ref<View>;
  label: string;
  color?: string;
  background?: string;
  /** The lead stands here. */
  current?: boolean;
  busy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function StatusButton({
  ref,
  label,
  color = colors.secondaryBlack,
  background = colors.bgQuinary,
  current = false,
  busy = false,
  disabled = false,
  onPress,
}: StatusButtonProps) {
  return (
    <Pressable
      ref={ref}
      accessibilityRole="button"
      accessibilityLabel={label}
      current={current}
      aria-busy={busy}
      disabled={busy || disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, { backgroundColor: background }, pressed && styles.pressed]}
    >
      {/* Keeps its place under the spinner, so that the pills beside it stay where they are. */}
      <Text style={[styles.label, { color }, busy && styles.hidden]}>{label}</Text>
      {busy && <ActivityIndicator size="small" color={color} style={StyleSheet.absoluteFill} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: 50, paddingVertical: 9, paddingHorizontal: 15 },
  pressed: { opacity: 0.7 },
  label: {
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
  },
  hidden: { opacity: 0 },
});
