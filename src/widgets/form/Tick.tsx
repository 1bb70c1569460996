import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from './Field';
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
  <Field error={error}>
    <View style={styles.row}>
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
    </View>
  </Field>
);

const styles = StyleSheet.create({ row: { marginTop: 20 } });
