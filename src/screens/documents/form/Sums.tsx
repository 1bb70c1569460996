import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { shownAmount, type Money } from '@/domain/money';

import type { Price } from '../rules/price';

import { Section } from './Section';
import { useForeign } from './useForeign';

interface Props {
  label: ReactNode;
  /** Where it has to be named. */
  currency?: string;
  amount: Money;
}

export const Sum = ({ label, currency = '', amount }: Props) => (
  <View style={styles.row}>
    {typeof label === 'string' ? (
      <Text style={[layoutStyles.regularTxtSmall, styles.label]}>{label}</Text>
    ) : (
      label
    )}
    <Text style={layoutStyles.primaryBoldText}>{`${currency} ${shownAmount(amount)}`.trim()}</Text>
  </View>
);

export const PaymentDetails = ({ currency, subTotal, gst, total, hasGst }: Price) => (
  <Section title="Payment Details">
    {hasGst && (
      <>
        <Sum label="Subtotal" amount={subTotal} />
        <Sum label="GST 10%" amount={gst} />
      </>
    )}
    <Sum label="Total" currency={useForeign(currency)} amount={total} />
  </Section>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  label: { flex: 1 },
});
