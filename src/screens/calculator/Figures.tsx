import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';
import type { Figures as Amounts } from '@/domain/figures';
import { shownAmount } from '@/domain/money';

interface Props extends Pick<Amounts, 'total' | 'commission' | 'payable'> {
  currency: string;
}

export const Figures = ({ currency, total, commission, payable }: Props) => (
  <View style={styles.box}>
    <Text style={styles.figure}>{`${currency} ${shownAmount(total)}`}</Text>
    <Text style={styles.figure}>-</Text>
    <Text style={styles.figure}>{`${currency} ${shownAmount(commission)} (QLY Cut)`}</Text>
    <Text style={styles.figure}>=</Text>
    <Text style={styles.figure}>{`${currency} ${shownAmount(payable)} (You Get)`}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 4,
    padding: 20,
    marginVertical: 10,
    borderRadius: 10,
    backgroundColor: colors.bgQuinary,
  },
  figure: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeOne,
    color: colors.primary,
    textAlign: 'center',
  },
});
