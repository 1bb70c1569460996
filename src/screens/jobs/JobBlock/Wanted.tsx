import { Text, View } from 'react-native';

import type { Job } from '@/core/records';
import { useSeller, useStore } from '@/core/store';
import { growth } from '@/core/theme';
import { jobTitle } from '@/domain/jobFacts';
import { isNothing } from '@/domain/money';
import { masked } from '@/domain/orderFacts';
import { showsProjectNames } from '@/domain/payoutAccount';
import { budgetText, plainText } from '@/domain/project';

import { Approximate } from '../Approximate';
import { sizeText } from '../rules';
import { cardStyles } from '../styles';

interface Props {
  job: Job;
  isMasked: boolean;
}

/** What the client wants, and for how much. */
export function Wanted({ job, isMasked }: Props) {
  const own = useSeller((seller) => seller?.currency);
  const title = jobTitle(job, useStore(showsProjectNames)).join(' ');
  const size = sizeText(job);
  const isForeign = job.currency && job.currency !== own;
  const shown = (text: string) => (isMasked ? masked(text) : text);
  const about = (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={growth.large}
      style={[cardStyles.about, isForeign && cardStyles.rest]}
    >
      {shown(plainText(job.job_description))}
    </Text>
  );
  return (
    <>
      <View style={cardStyles.line}>
        <Text maxFontSizeMultiplier={growth.large} style={cardStyles.title}>
          {shown(title)}
        </Text>
        {!isNothing(job.budget) && (
          <Text maxFontSizeMultiplier={growth.large} style={cardStyles.budget}>
            {budgetText(job.budget!, job.currency, own)}
          </Text>
        )}
      </View>
      {isForeign ? (
        <View style={cardStyles.line}>
          {about}
          <Approximate budget={job.budget} currency={job.currency} />
        </View>
      ) : (
        about
      )}
      {size && <Text maxFontSizeMultiplier={growth.large} style={cardStyles.about}>{`Size: ${size}`}</Text>}
    </>
  );
}
