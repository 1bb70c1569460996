/*
 * Shows a project's budget, either as one plain fact or, where an approximate amount is given, as
 * a wide one with the conversion beside it. The seller's own currency comes from the store and
 * serves both the budget's text and the converted amount.
 */
import { Text } from 'react-native';

import { returnFormattedAmount } from '@/core/helpers';
import type { Job } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { budgetText } from '@/domain/project';
import { CurrencyConversionIcon } from '@/icons';
import { InfoMark } from '@/widgets';
import { Fact } from '@/widgets/project';

interface Props {
  job: Job;
  /** In the seller's currency, where the client named another. */
  approximate: string | null;
}

export function Budget({ job, approximate }: Props) {
  const own = useSeller((seller) => seller?.currency);
  // The caller has to make sure that the job has a budget: on null or undefined, toLocaleString
  // throws.
  const budget = budgetText(job.budget!.toLocaleString(), job.currency, own);
  if (approximate === null) {
    return (
      <Fact kind="budget" label="Budget:">
        {budget}
      </Fact>
    );
  }
  // Built once for the line and for its info mark: with 'USD' and an amount formatted as 120 it
  // reads "Approx. USD 120".
  const converted = `Approx. ${own} ${returnFormattedAmount(approximate)}`;
  return (
    <Fact shape="wide" kind="budget" label="Budget:">
      <Text style={layoutStyles.regularTxtSmall}>{`${budget} `}</Text>
      <CurrencyConversionIcon width={14} height={10} filledColor={colors.black} />
      <Text style={layoutStyles.regularTxtSmall}>{` ${converted} `}</Text>
      <InfoMark text={`Currency Conversion -  ${converted}`} />
    </Fact>
  );
}
