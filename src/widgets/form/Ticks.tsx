import { StyleSheet, View } from 'react-native';

import { Field, type FieldProps } from './Field';
import { isIn, optionsOf, toggled, type Options, type Value } from './options';
import { TickRow } from './TickRow';

interface Props<Of extends Value> extends FieldProps {
  options: Options<Of>;
  /** For people who can't see the title that it stands under, when it has no label. */
  accessibilityLabel?: string;
  /** What is ticked, in that order. Values without an option stay in it. */
  value: readonly Of[];
  onChange: (value: Of[]) => void;
  /** Offers "Select All" until all are. */
  selectAll?: boolean;
  disabled?: boolean;
}

/** Check boxes, of which several can be ticked. */
export function Ticks<Of extends Value>({
  options,
  value,
  onChange,
  selectAll,
  disabled,
  accessibilityLabel,
  ...field
}: Props<Of>) {
  const rows = optionsOf(options);
  const missing = rows.filter((row) => !row.disabled && !isIn(value, row.value));

  return (
    <Field
      {...field}
      action={
        selectAll &&
        missing.length > 0 && (
          <TickRow
            small
            label="Select All"
            ticked={false}
            disabled={disabled}
            onPress={() => onChange([...value, ...missing.map((row) => row.value)])}
          />
        )
      }
    >
      <View role="group" aria-label={accessibilityLabel ?? field.label} style={styles.rows}>
        {rows.map((row) => (
          <TickRow
            key={String(row.value)}
            label={row.label}
            ticked={isIn(value, row.value)}
            disabled={disabled || row.disabled}
            onPress={() => onChange(toggled(value, row.value))}
          />
        ))}
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8 } });
