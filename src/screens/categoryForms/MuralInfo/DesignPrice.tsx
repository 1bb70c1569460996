import { useState } from 'react';
import { View } from 'react-native';

import type { Amount } from '@/core/records';
import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { AmountField, Picker } from '@/widgets/form';

import { ownAmount, FEEDBACK, pricesFor } from './rules';

interface Props {
  value: Amount;
  onChange: (price: Amount) => void;
  error?: string;
}

/** What designing usually costs: one of a few spans, or an amount of the seller's own. */
export function DesignPrice({ value, onChange, error }: Props) {
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';
  const [isTyping, setIsTyping] = useState(false);

  return (
    <>
      <Picker
        label="What is the average price for your design process ?"
        mandatory
        placeholder="Select Price"
        options={pricesFor(sign, value)}
        value={value}
        onChange={(price) => {
          setIsTyping(price === FEEDBACK);
          onChange(price);
        }}
        error={isTyping ? undefined : error}
      />
      {isTyping && (
        <View style={layoutStyles.mt10}>
          <AmountField
            accessibilityLabel="Your own price"
            value={ownAmount(value, sign)}
            error={error}
            onChangeText={(amount) => onChange(amount ? `${sign} ${amount}` : FEEDBACK)}
          />
        </View>
      )}
    </>
  );
}
