import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { chooseCurrency, type Change } from '@/screens/documents';
import { CurrencyPicker } from '@/widgets/form';

interface Props {
  currency: string;
  change: Change;
  disabled: boolean;
}

export const CurrencyRow = ({ currency, change, disabled }: Props) => (
  <View style={styles.row}>
    <Text style={layoutStyles.regularTxtSmall}>Currency Change: </Text>
    <CurrencyPicker
      value={currency}
      disabled={disabled}
      onChange={(chosen) => change((now, terms) => chooseCurrency(now, chosen, terms))}
      style={styles.picker}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 15 },
  picker: { width: 100, minHeight: 30 },
});
