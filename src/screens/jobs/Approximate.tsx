import { StyleSheet, Text, View } from 'react-native';

import { returnFormattedAmount } from '@/core/helpers';
import type { Job } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { CurrencyConversionIcon } from '@/icons';
import { useApproximateBudget } from '@/widgets/project';

import { cardStyles } from './styles';

/** What a budget in another currency comes to in the seller's, once the rate is known. */
export function Approximate({ budget, currency }: Pick<Job, 'budget' | 'currency'>) {
  const own = useSeller((seller) => seller?.currency);
  const amount = useApproximateBudget(budget, currency);
  return (
    amount && (
      <View style={styles.line}>
        <CurrencyConversionIcon width={14} height={10} filledColor={colors.black} />
        <Text style={cardStyles.footText}>{`Approx. ${own}  ${returnFormattedAmount(amount)}`}</Text>
      </View>
    )
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
