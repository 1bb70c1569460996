import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { colors, profileFormStyles } from '@/core/theme';

interface Props {
  label: ReactNode;
  accessibilityLabel?: string;
  ticked: boolean;
  disabled?: boolean;
  /** Smaller, and without the grey ground. */
  small?: boolean;
  onPress: () => void;
}

/** A square box and its label. The whole row is pressed. */
export const TickRow = ({ label, accessibilityLabel, ticked, disabled, small, onPress }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel={accessibilityLabel}
    aria-checked={ticked}
    disabled={disabled}
    onPress={onPress}
    style={[small ? styles.small : profileFormStyles.checkboxWrapper, disabled && styles.disabled]}
  >
    <View style={[styles.box, small && styles.smallBox, ticked && styles.ticked]}>
      {ticked && (
        <Svg width="100%" height="100%" viewBox="0 0 20 20">
          <Path
            d="m4.500 10.500 3.700 3.700 7.300-8"
            fill="none"
            stroke={colors.white}
            strokeWidth={2.4}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </View>
    <Text style={small ? profileFormStyles.checkboxLabelTxtSmall : profileFormStyles.checkboxLabelTxt}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  small: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  box: {
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderColor: colors.primary,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  smallBox: { width: 18, height: 18 },
  ticked: { backgroundColor: colors.primary },
  disabled: { opacity: 0.5 },
});
