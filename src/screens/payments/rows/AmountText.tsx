import { Text } from 'react-native';

import type { Amount } from '@/core/records';
import { invoiceQuoteCardStyles as card } from '@/core/theme';
import { shownAmount } from '@/domain/money';

interface Props {
  /** A code, or an empty text. */
  currency: string;
  amount: Amount | undefined;
}

export const AmountText = ({ currency, amount }: Props) => (
  <Text style={card.invoiceQuoteListValue}>
    {currency ? <Text style={card.currencyTxt}>{currency} </Text> : null}
    {amount === '' || amount === null || amount === undefined ? null : shownAmount(amount)}
  </Text>
);
