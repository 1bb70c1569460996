import { useState } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import type { LoadState } from '@/core/hooks';
import { colors, profileFormStyles } from '@/core/theme';

import { Field, type FieldProps } from './Field';
import { OptionList } from './OptionList';
import { isSame, optionsOf, type Options, type Value } from './options';
import { PickerButton } from './PickerButton';

export interface PickerProps<Of extends Value> extends FieldProps {
  options: Options<Of>;
  placeholder?: string;
  /** Above the open list, where the label doesn't do. */
  title?: string;
  /** Lets the list be searched: the placeholder of its search field. */
  search?: string;
  /** Where a long list without long labels opens until something is chosen; then it opens there. */
  opensAt?: Of;
  /** For options that are loaded: the open list says how far they are, and asks for them again. */
  load?: { state: LoadState; reload: () => unknown };
  disabled?: boolean;
  /** Of the frame, for a picker that is smaller than a field. */
  style?: StyleProp<ViewStyle>;
}

interface Props<Of extends Value> extends PickerProps<Of> {
  value: Of | null | undefined;
  onChange: (value: Of) => void;
}

/** One of many: shows what is chosen, and opens a list to choose from. */
export function Picker<Of extends Value>({
  options,
  value,
  onChange,
  placeholder = 'Select',
  search,
  opensAt,
  load,
  disabled,
  style,
  title,
  ...field
}: Props<Of>) {
  const [open, setOpen] = useState(false);
  const offered = optionsOf(options);
  const chosen = offered.find((option) => isSame(value, option.value));
  const name = title ?? field.label ?? placeholder;

  return (
    <Field {...field}>
      <PickerButton
        accessibilityLabel={`${field.label ?? name}: ${chosen?.label ?? placeholder}`}
        open={open}
        onPress={() => setOpen(true)}
        disabled={disabled}
        style={style}
      >
        <Text numberOfLines={1} style={[profileFormStyles.amountRadioBtnTxt, !chosen && styles.placeholder]}>
          {chosen?.label ?? placeholder}
        </Text>
      </PickerButton>
      <OptionList
        visible={open}
        onClose={() => setOpen(false)}
        title={name}
        options={offered}
        chosen={chosen ? [chosen.value] : []}
        search={search}
        opensAt={opensAt}
        load={load}
        onPress={(next) => {
          onChange(next);
          setOpen(false);
        }}
      />
    </Field>
  );
}

const styles = StyleSheet.create({ placeholder: { color: colors.placeholderColor } });
