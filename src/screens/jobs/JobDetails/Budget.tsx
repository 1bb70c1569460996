import { StyleSheet, Text, View } from 'react-native';

import { returnFormattedAmount } from '@/core/helpers';
import { useSeller } from '@/core/store';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { isNothing } from '@/domain/money';
import { budgetText } from '@/domain/project';
import { CurrencyConversionIcon } from '@/icons';
import { InfoMark } from '@/widgets';
import { Fact, useApproximateBudget } from '@/widgets/project';

import { useOpenJob } from './openJob';

/** As the client named it, and about what that is in the seller's own currency. */
export function Budget() {
  const { job } = useOpenJob();
  const own = useSeller((seller) => seller?.currency);
  const converted = useApproximateBudget(job.budget, job.currency);
  if (isNothing(job.budget)) return null;
  const approximate = converted && returnFormattedAmount(converted);
  return (
    <Fact kind="budget" label="Budget">
      <View style={styles.text}>
        <Text selectable style={layoutStyles.regularTxtSmall}>
          {budgetText(job.budget!, job.currency, own)}
        </Text>
        {approximate && (
          <View style={styles.line}>
            <CurrencyConversionIcon width={14} height={10} filledColor={colors.black} />
            <Text style={[layoutStyles.regularTxtExtraSmall, styles.text, styles.small]}>
              {`Approx. ${own}  ${approximate}`}
            </Text>
            <InfoMark text={`Currency Conversion -  Approx. ${own} ${approximate}`} />
          </View>
        )}
      </View>
    </Fact>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
  small: { fontSize: fonts.paraSizeFive },
});
