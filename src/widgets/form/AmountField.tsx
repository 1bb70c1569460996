import { useState, type ComponentProps } from 'react';

import { useSeller } from '@/core/store';
import { plainAmount } from '@/domain/money';

import { TextField } from './TextField';

interface Props extends ComponentProps<typeof TextField> {
  value: string;
  /** Gets the amount with a decimal point, whatever way it is typed. */
  onChangeText: (amount: string) => void;
}

const read = (typed: string) => plainAmount(typed) ?? typed;

/** An amount after its currency sign, the seller's unless another `prefix` is given. */
export function AmountField({ value, onChangeText, ...field }: Props) {
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';
  const [typed, setTyped] = useState(value);

  return (
    <TextField
      prefix={sign}
      inputMode="decimal"
      {...field}
      // Something else than what was typed came from outside.
      value={read(typed) === value ? typed : value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText(read(text));
      }}
    />
  );
}
