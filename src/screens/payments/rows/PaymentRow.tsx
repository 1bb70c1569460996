import { StyleSheet, Text, View } from 'react-native';

import type { Payment } from '@/core/records';
import { invoiceQuoteCardStyles as card } from '@/core/theme';
import { isHeld } from '@/domain/payments';
import { BadgeCheckFilledIcon } from '@/icons';
import { Pressable } from '@/widgets';

import { AmountText } from './AmountText';
import { Badge } from './Badge';

interface Props {
  title: string;
  payment: Payment;
  currency: string;
  /** Missing where there is nothing to explain. */
  onPress?: () => void;
}

/** One payment: whose, how it stands and how much it is. */
export function PaymentRow({ title, payment, currency, onPress }: Props) {
  const isOnHold = isHeld(payment);
  const row = (
    <View style={[card.invoiceQuoteViewItem, styles.row]}>
      <View style={styles.title}>
        <Text style={[card.invoiceQuoteListTitle, onPress && styles.explained]}>{title}</Text>
        {!isOnHold && <BadgeCheckFilledIcon width={23} height={23} />}
      </View>
      <View style={styles.amount}>
        <Badge isHeld={isOnHold} />
        <AmountText currency={currency} amount={payment.amount} />
      </View>
    </View>
  );
  if (!onPress) return row;
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      {row}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Its badge stands closer to its own amount than to the one above.
  row: { alignItems: 'flex-end', marginTop: 14 },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  explained: { textDecorationLine: 'underline', textDecorationStyle: 'dashed' },
  amount: { alignItems: 'flex-end' },
});
