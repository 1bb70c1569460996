import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { profileFormStyles } from '@/core/theme';

import { Checkable } from './Checkable';
import { TickBox } from './TickBox';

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
    <TickBox ticked={ticked} small={small} />
    <Text style={small ? profileFormStyles.checkboxLabelTxtSmall : profileFormStyles.checkboxLabelTxt}>
      {label}
    </Text>
  </Checkable>
);

const styles = StyleSheet.create({
  small: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  disabled: { opacity: 0.5 },
});
