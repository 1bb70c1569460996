import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colors, profileFormStyles } from '@/core/theme';

import { Field } from './Field';
import { OptionList } from './OptionList';
import { isIn, isSame, optionsOf, toggled, type Value } from './options';
import type { PickerProps } from './Picker';
import { PickerButton } from './PickerButton';

interface Props<Of extends Value> extends PickerProps<Of> {
  /** In the order in which it was chosen. */
  value: readonly Of[];
  onChange: (value: Of[]) => void;
  /** How many stay chosen at least once so many are, and can be at most. */
  min?: number;
  max?: number;
  /** For texts: what is typed into the search field can be added to the list. */
  canAdd?: boolean;
}

/** Several of many: shows them as badges, and opens a list to choose from. */
export function MultiPicker<Of extends Value>({
  options,
  value,
  onChange,
  min = 0,
  max = Infinity,
  canAdd = false,
  placeholder = 'Select',
  search,
  load,
  disabled,
  style,
  title,
  ...field
}: Props<Of>) {
  const [open, setOpen] = useState(false);
  const [added, setAdded] = useState<Of[]>([]);
  const name = title ?? field.label ?? placeholder;

  const given = optionsOf(options);
  // What is chosen without being offered was added once. It reads as itself.
  const own = canAdd ? [...new Set([...value, ...added])] : [];
  const offered = [
    ...given,
    ...optionsOf(own.filter((each) => !given.some((option) => isSame(each, option.value)))),
  ];
  const shown = value.flatMap((each) => offered.find((option) => isSame(each, option.value))?.label ?? []);

  function press(pressed: Of) {
    const next = toggled(value, pressed);
    const fits = isIn(value, pressed) ? next.length >= min : next.length <= max;
    if (fits) onChange(next);
  }

  function add(typed: string) {
    setAdded([...added, typed as Of]);
    press(typed as Of);
  }

  return (
    <Field {...field}>
      <PickerButton
        accessibilityLabel={`${field.label ?? name}: ${shown.join(', ') || placeholder}`}
        open={open}
        onPress={() => setOpen(true)}
        disabled={disabled}
        style={[styles.button, style]}
      >
        {shown.map((label) => (
          <Text key={label} style={[profileFormStyles.amountRadioBtnTxtSmall, styles.badge]}>
            {label}
          </Text>
        ))}
        {!shown.length && (
          <Text numberOfLines={1} style={[profileFormStyles.amountRadioBtnTxt, styles.placeholder]}>
            {placeholder}
          </Text>
        )}
      </PickerButton>
      <OptionList
        visible={open}
        onClose={() => setOpen(false)}
        title={name}
        options={offered}
        chosen={value}
        onPress={press}
        multiple
        search={search}
        load={load}
        onAdd={canAdd ? add : undefined}
      />
    </Field>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: 8 },
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: colors.bgPrimary,
  },
  placeholder: { color: colors.placeholderColor },
});
