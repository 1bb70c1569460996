import { useState, type ComponentProps } from 'react';

import { useSeller } from '@/core/store';
import { plainAmount, typedMoney } from '@/domain/money';

import { TextField } from './TextField';

interface Props extends ComponentProps<typeof TextField> {
  value: string;
  /** Gets the amount with a decimal point, whatever way it is typed. */
  onChangeText: (amount: string) => void;
}

/** An amount after its currency sign, the seller's unless another `prefix` is given. */
export function AmountField({ value, onChangeText, ...field }: Props) {
  const read = (text: string) => plainAmount(typedMoney(text)) ?? text;
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';
  // The last is what stood there before, in case the form refuses what was typed.
  const [typed, setTyped] = useState([value]);
  // Something else than what was typed came from outside.
  const shown = typed.find((text) => read(text) === value) ?? value;

  return (
    <TextField
      prefix={sign}
      inputMode="decimal"
      // A digit typed behind the "50.00" that stands there would make thousands of it.
      selectTextOnFocus
      {...field}
      value={shown}
      onChangeText={(text) => {
        setTyped([text, shown]);
        onChangeText(read(text));
      }}
    />
  );
}
