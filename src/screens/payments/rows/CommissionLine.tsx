import { StyleSheet, Text, View } from 'react-native';

import type { PaymentDetail } from '@/core/records';
import { invoiceQuoteCardStyles as card, layoutStyles } from '@/core/theme';
import { amountText, total } from '@/domain/money';
import { InfoIconOutlined } from '@/icons';
import { IconButton } from '@/widgets';

import { explainPaymentStructure } from '../PayoutOnHold';

import { AmountText } from './AmountText';

interface Props {
  payment: PaymentDetail;
  currency: string;
}

/** What the marketplace has kept of a payout, where it says so. */
export function CommissionLine({ payment, currency }: Props) {
  const { stripe_version_method, qly_commission_amount, qly_gst_amount } = payment;
  const kept = total([qly_commission_amount, qly_gst_amount]);
  if (stripe_version_method !== 'v3' || kept.eq(0)) return null;
  return (
    <View style={[card.invoiceQuoteLine, styles.row]}>
      <View style={styles.label}>
        <Text style={layoutStyles.regularTxtExtraSmall}>QLY Commission</Text>
        <IconButton label="About the commission" onPress={() => explainPaymentStructure()}>
          <InfoIconOutlined width={12} height={12} filledColor="#000000d9" />
        </IconButton>
      </View>
      <AmountText currency={currency} amount={amountText(kept)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
