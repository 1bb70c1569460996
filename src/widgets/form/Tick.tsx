import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldError } from './FieldError';
import { Mandatory } from './Mandatory';
import { TickRow } from './TickRow';

interface Props {
  /** May hold links. Then give an `accessibilityLabel` too. */
  label: ReactNode;
  accessibilityLabel?: string;
  value: boolean | undefined;
  onChange: (value: boolean) => void;
  mandatory?: boolean;
  error?: string;
  disabled?: boolean;
  small?: boolean;
}

/** One check box, as for terms. */
export const Tick = ({ label, value = false, onChange, mandatory, error, ...row }: Props) => (
  <View style={styles.field}>
    <TickRow
      {...row}
      label={
        <>
          {label}
          {mandatory && <Mandatory />}
        </>
      }
      ticked={value}
      onPress={() => onChange(!value)}
    />
    <FieldError error={error} />
  </View>
);

const styles = StyleSheet.create({ field: { marginTop: 20 } });
