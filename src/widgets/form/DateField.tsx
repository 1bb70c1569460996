import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { dayjs, dayText, serverDate } from '@/core/dates';
import type { ServerDate } from '@/core/records';
import { colors, inputStyles } from '@/core/theme';
import { CalendarIcon } from '@/icons';

import { ModalCard } from '../ModalCard';
import { Pressable } from '../Pressable';

import { Calendar } from './Calendar';
import { Field, type FieldProps } from './Field';

interface Props extends FieldProps {
  value: ServerDate | undefined;
  /** Gets the phone's local day as "YYYY-MM-DD", or with its time as "YYYY-MM-DD HH:mm". */
  onChange: (date: string) => void;
  time?: boolean;
  min?: Date;
  max?: Date;
  placeholder?: string;
  disabled?: boolean;
}

export function DateField({
  value,
  onChange,
  time = false,
  min,
  max,
  placeholder = 'DD/MM/YYYY',
  disabled,
  ...field
}: Props) {
  const [open, setOpen] = useState(false);
  const date = serverDate(value);
  const shown = date ? dayText(value) + (time ? date.format(', hh:mm A') : '') : placeholder;
  const title = field.label ?? 'Date';

  return (
    <Field {...field}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${title}: ${shown}`}
        aria-expanded={open}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={[inputStyles.estimatedDateValueWrap, styles.frame, disabled && styles.off]}
      >
        <CalendarIcon width={22} height={22} filledColor={colors.black} />
        <Text style={[inputStyles.estimatedDateValueTxt, !date && styles.placeholder]}>{shown}</Text>
      </Pressable>
      <ModalCard visible={open} onClose={() => setOpen(false)} accessibilityLabel={title} style={styles.card}>
        <Calendar
          date={date ?? dayjs(min)}
          time={time}
          min={min}
          max={max}
          onCancel={() => setOpen(false)}
          onConfirm={(picked) => {
            onChange(picked.format(time ? 'YYYY-MM-DD HH:mm' : 'YYYY-MM-DD'));
            setOpen(false);
          }}
        />
      </ModalCard>
    </Field>
  );
}

const styles = StyleSheet.create({
  // As high as the fields around it.
  frame: { minHeight: inputStyles.txtInput.minHeight },
  off: { backgroundColor: colors.bgPrimary },
  placeholder: { color: colors.placeholderColor },
  card: { maxWidth: 420 },
});
