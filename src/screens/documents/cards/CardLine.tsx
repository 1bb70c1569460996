import { Text, View } from 'react-native';

import { invoiceQuoteCardStyles as card } from '@/core/theme';

interface Props {
  label: string;
  currency: string;
  amount: string;
}

export const CardLine = ({ label, currency, amount }: Props) => (
  <View style={card.invoiceQuoteLine}>
    <Text style={card.invoiceQuoteListTitle}>{label}</Text>
    <Text style={card.invoiceQuoteListValue}>
      {currency ? <Text style={card.currencyTxt}>{currency} </Text> : null}
      {amount}
    </Text>
  </View>
);
