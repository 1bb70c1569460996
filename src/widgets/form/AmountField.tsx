import { useState, type ComponentProps } from 'react';

import { useSeller } from '@/core/store';
import { moneyError, typedMoney } from '@/domain/money';

import { TextField } from './TextField';

interface Props extends ComponentProps<typeof TextField> {
  value: string;
  /** Gets the amount with a decimal point, whatever way it is typed, or a text that is no amount. */
  onChangeText: (amount: string) => void;
}

/** An amount in the seller's currency, after its sign. With an empty `prefix` it may be in any. */
export function AmountField({ value, onChangeText, onBlur, error, ...field }: Props) {
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';
  const own = useSeller((seller) => seller?.currency);
  const { prefix = sign } = field;
  const currency = prefix ? own : undefined;
  // Since the field was entered. The last is what stood there before, in case the form refuses what was typed.
  const [typed, setTyped] = useState<string[]>([]);
  // Something else than what was typed came from outside.
  const shown = typed.find((text) => typedMoney(text, currency) === value) ?? value;
  // Whoever is still typing knows that it isn't whole yet.
  const mayComplain = !typed.length || error;

  return (
    <TextField
      inputMode="decimal"
      // A digit typed behind the "50.00" that stands there would make thousands of it.
      selectTextOnFocus
      {...field}
      prefix={prefix}
      value={shown}
      error={(mayComplain && moneyError(value, currency)) || error}
      onChangeText={(text) => {
        setTyped([text, shown]);
        onChangeText(typedMoney(text, currency));
      }}
      onBlur={(event) => {
        // From now on it shows what was understood: 1250 where "1.250" was typed.
        setTyped([]);
        onBlur?.(event);
      }}
    />
  );
}
