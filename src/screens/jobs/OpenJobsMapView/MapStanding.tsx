import { StyleSheet, Text, View } from 'react-native';

import type { Job } from '@/core/records';
import { colors, growth, layoutStyles } from '@/core/theme';
import { jobState, type JobFacts } from '@/domain/jobFacts';
import { plainText } from '@/domain/project';

import { chipStyles } from '../styles';

const open = { color: colors.blue, backgroundColor: '#CEE8FC' };
const looks = {
  open: { label: 'Open', style: open },
  closed: { label: 'Closed', style: open },
  hired: { label: 'Hired', style: { color: colors.primary, backgroundColor: colors.secondaryPrimary } },
  paused: { label: 'Application Closed', style: chipStyles.peach },
};

/** How the job stands, and what is special about it. */
export function MapStanding({ job, facts }: { job: Job; facts: JobFacts }) {
  const { label, style } = looks[jobState(job.status)];
  const hasChips = facts.isInterstate || facts.commission !== null;
  return (
    <>
      <View style={styles.row}>
        <Text
          maxFontSizeMultiplier={growth.large}
          style={[layoutStyles.regularTxtExtraSmall, layoutStyles.semiBoldTxt]}
        >
          Status
        </Text>
        <Text maxFontSizeMultiplier={growth.large} style={[chipStyles.chip, style]}>
          {label}
        </Text>
        {facts.artistCount > 0 && (
          <Text
            maxFontSizeMultiplier={growth.large}
            style={layoutStyles.regularTxtExtraSmall}
          >{`| ${facts.artistCount} applied`}</Text>
        )}
      </View>
      {hasChips && (
        <View style={styles.row}>
          {facts.isInterstate && (
            <Text maxFontSizeMultiplier={growth.large} style={[chipStyles.chip, chipStyles.mint]}>
              Interstate Job
            </Text>
          )}
          {facts.commission !== null && (
            <Text
              maxFontSizeMultiplier={growth.large}
              style={[chipStyles.chip, chipStyles.yellow]}
            >{`Commission-${facts.commission}%`}</Text>
          )}
        </View>
      )}
      {Boolean(job.category_name) && (
        <View style={styles.row}>
          <Text maxFontSizeMultiplier={growth.large} style={[chipStyles.chip, chipStyles.grey]}>
            {plainText(job.category_name)}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
