import { useState, type ComponentProps } from 'react';

import { useSeller } from '@/core/store';
import { plainAmount, typedMoney } from '@/domain/money';

import { TextField } from './TextField';

interface Props extends ComponentProps<typeof TextField> {
  value: string;
  /** Gets the amount with a decimal point, whatever way it is typed. */
  onChangeText: (amount: string) => void;
  /** A length in place of money. */
  isSize?: boolean;
}

/** An amount after its currency sign, the seller's unless another `prefix` is given. */
export function AmountField({ value, onChangeText, isSize, ...field }: Props) {
  const read = (text: string) => plainAmount(isSize ? text : typedMoney(text)) ?? text;
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';
  // The last is what stood there before, in case the form refuses what was typed.
  const [typed, setTyped] = useState([value]);
  // Something else than what was typed came from outside.
  const shown = typed.find((text) => read(text) === value) ?? value;

  return (
    <TextField
      prefix={sign}
      inputMode="decimal"
      {...field}
      value={shown}
      onChangeText={(text) => {
        setTyped([text, shown]);
        onChangeText(read(text));
      }}
    />
  );
}
