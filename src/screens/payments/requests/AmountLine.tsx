import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Amount } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { shownAmount } from '@/domain/money';

interface Props {
  label: string;
  currency: string;
  amount: Amount | undefined;
  /** Stands below the amount. */
  children?: ReactNode;
}

/** What is asked for, and how much it is. */
export const AmountLine = ({ label, currency, amount, children }: Props) => (
  <View style={styles.line}>
    <Text style={[layoutStyles.regularTxtSmall, styles.label]}>{label}</Text>
    <View style={styles.amount}>
      <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
        {`${currency} ${amount === null || amount === undefined || amount === '' ? '' : shownAmount(amount)}`}
      </Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 10 },
  // Where less than that is left for it, as in large letters, the amount stands below.
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
  amount: { alignItems: 'flex-end', gap: 4 },
});
