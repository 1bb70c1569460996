import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { invoiceQuoteCardStyles as card } from '@/core/theme';
import { shownAmount, type Money } from '@/domain/money';
import { BusyButton } from '@/widgets';

import type { Price } from '../rules/price';

import { useForeign } from './useForeign';

interface Props {
  title: string;
  /** Stands to the right of the title. */
  beside?: ReactNode;
  price: Price;
  /** Tells what the marketplace keeps. */
  cut: string;
  /** What can be done next, as `SummaryButton`s. */
  children: ReactNode;
  onDone: () => void;
}

const Line = ({ label, amount }: { label: string; amount: Money }) => (
  <View style={card.invoiceQuoteViewItem}>
    <Text style={[card.invoiceQuoteListTitle, styles.label]}>{label}</Text>
    <Text style={card.invoiceQuoteListValue}>{shownAmount(amount)}</Text>
  </View>
);

/** What has just been saved. */
export const Summary = ({ title, beside, price, cut, children, onDone }: Props) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View style={card.invoiceQuoteViewItem}>
      <Text accessibilityRole="header" style={card.invoiceQuoteViewTitleID}>
        {title}
      </Text>
      {beside}
    </View>
    <Text style={card.invoiceQuoteAmount}>
      {`${useForeign(price.currency)} ${shownAmount(price.total)}`.trim()}
    </Text>
    <Text style={card.invoiceQuoteAmountInfoTxt}>Total Commission Amount</Text>
    <Line label={cut} amount={price.commission} />
    <Line label="Payable to You" amount={price.payable} />
    <View style={styles.buttons}>{children}</View>
    <BusyButton label="Done" onPress={onDone} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 20 },
  label: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 30, marginVertical: 25 },
});
