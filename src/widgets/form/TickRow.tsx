import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { profileFormStyles } from '@/core/theme';

import { Pressable } from '../Pressable';

import { Checkable } from './Checkable';
import { TickBox } from './TickBox';

interface Props {
  label: ReactNode;
  /** For a label that holds links: what the box stands for. */
  accessibilityLabel?: string;
  ticked: boolean;
  disabled?: boolean;
  /** Smaller, and without the grey ground. */
  small?: boolean;
  onPress: () => void;
}

/** A square box and its label. The whole row is pressed. */
export function TickRow({ label, accessibilityLabel, ticked, disabled = false, small, onPress }: Props) {
  const press = { disabled, onPress };
  const row = [small ? styles.small : profileFormStyles.checkboxWrapper, disabled && styles.disabled];
  const box = <TickBox ticked={ticked} small={small} />;
  const text = (
    <Text style={small ? profileFormStyles.checkboxLabelTxtSmall : profileFormStyles.checkboxLabelTxt}>
      {label}
    </Text>
  );

  if (!accessibilityLabel) {
    return (
      <Checkable role="checkbox" checked={ticked} {...press} style={row}>
        {box}
        {text}
      </Checkable>
    );
  }
  // Screen readers take a control for one thing: they would never come to the links inside.
  return (
    <Pressable accessible={false} tabIndex={-1} {...press} style={row}>
      <Checkable role="checkbox" checked={ticked} accessibilityLabel={accessibilityLabel} {...press}>
        {box}
      </Checkable>
      {text}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  small: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  disabled: { opacity: 0.5 },
});
