import { StyleSheet, Text, View } from 'react-native';

import { colors, profileFormStyles as form } from '@/core/theme';

import { Checkable } from './Checkable';
import { Field, type FieldProps } from './Field';
import { isSame, optionsOf, type Options, type Value } from './options';

const looks = {
  words: {
    group: form.concernRadioBtnGroup,
    button: form.concernRadioBtn,
    chosen: form.concernRadioActiveBtn,
    text: form.concernRadioBtnTxt,
    chosenText: form.concernRadioBtnActiveTxt,
  },
  amounts: {
    group: form.amountRadioBtnGroup,
    button: form.amountRadioBtn,
    chosen: form.amountRadioActiveBtn,
    text: form.amountRadioBtnTxt,
    chosenText: form.amountRadioBtnActiveTxt,
  },
  smallAmounts: {
    group: form.amountRadioBtnGroup,
    button: form.amountRadioBtnSmall,
    chosen: form.amountRadioActiveBtnSmall,
    text: form.amountRadioBtnTxtSmall,
    chosenText: form.amountRadioBtnActiveTxtSmall,
  },
};

interface Props<Of extends Value> extends FieldProps {
  options: Options<Of>;
  value: Of | null | undefined;
  onChange: (value: Of) => void;
  /** Buttons as wide as their words, buttons of one width for amounts, or round marks. */
  look?: keyof typeof looks | 'marks';
  /** One below the other over the whole width. */
  stacked?: boolean;
  disabled?: boolean;
  /** Names them for people who can't see what they stand beside, where no label does. */
  accessibilityLabel?: string;
}

/** One of a few, all of which are seen. */
export function Choices<Of extends Value>({
  options,
  value,
  onChange,
  look = 'words',
  stacked,
  disabled,
  accessibilityLabel,
  ...field
}: Props<Of>) {
  const { group, button, chosen, text, chosenText } = look === 'marks' ? marks : looks[look];
  const isAmounts = look === 'amounts' || look === 'smallAmounts';

  return (
    <Field {...field}>
      <View
        role="radiogroup"
        aria-label={accessibilityLabel ?? field.label}
        style={[
          group,
          look !== 'marks' && styles.buttons,
          isAmounts && styles.amounts,
          look === 'words' && !stacked && styles.words,
          stacked && styles.stacked,
        ]}
      >
        {optionsOf(options).map((option) => {
          const isChosen = isSame(value, option.value);
          const isOff = disabled || option.disabled;
          return (
            <Checkable
              key={String(option.value)}
              role="radio"
              checked={isChosen}
              disabled={isOff}
              onPress={() => onChange(option.value)}
              style={[
                isChosen ? chosen : button,
                isAmounts && styles.amount,
                stacked && look !== 'marks' && form.concernRadioBtnCoverWidth,
                isOff && styles.off,
              ]}
            >
              {look === 'marks' && <View style={styles.ring}>{isChosen && <View style={styles.dot} />}</View>}
              <Text style={[isChosen ? chosenText : text, styles.label]}>{option.label}</Text>
            </Checkable>
          );
        })}
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  // Every row of buttons leaves room for the next, the last one too.
  buttons: { marginBottom: -20 },
  // The last button of a row needs no space after it.
  words: { marginRight: -10 },
  // The first button begins where the other fields do.
  amounts: { marginHorizontal: '-1.66%' },
  // In points, three of them wouldn't fit side by side on a narrow phone.
  amount: { marginHorizontal: '1.66%' },
  stacked: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'flex-start' },
  off: { opacity: 0.5 },
  label: { flexShrink: 1 },
  marks: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, maxWidth: '100%' },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderWidth: 2,
    borderColor: colors.primary,
    borderRadius: 11,
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.primary },
});

const marks = {
  group: styles.marks,
  button: styles.mark,
  chosen: styles.mark,
  text: form.concernRadioBtnTxt,
  chosenText: form.concernRadioBtnTxt,
};
