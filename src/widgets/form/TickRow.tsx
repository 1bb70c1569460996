import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, profileFormStyles } from '@/core/theme';

import { Checkable } from './Checkable';
import { CheckMark } from './CheckMark';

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
  <Checkable
    role="checkbox"
    checked={ticked}
    accessibilityLabel={accessibilityLabel}
    disabled={disabled}
    onPress={onPress}
    style={[small ? styles.small : profileFormStyles.checkboxWrapper, disabled && styles.disabled]}
  >
    <View style={[styles.box, small && styles.smallBox, ticked && styles.ticked]}>
      {ticked && <CheckMark color={colors.white} />}
    </View>
    <Text style={small ? profileFormStyles.checkboxLabelTxtSmall : profileFormStyles.checkboxLabelTxt}>
      {label}
    </Text>
  </Checkable>
);

const styles = StyleSheet.create({
  small: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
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
