import { StyleSheet, Text, View } from 'react-native';

import type { Job, JobListType } from '@/core/records';
import { fonts, growth, layoutStyles } from '@/core/theme';
import { jobState, type JobFacts } from '@/domain/jobFacts';
import { plainText } from '@/domain/project';
import { CommissionChip } from '@/widgets/project';

import { ReferEarnJob } from '../refer';
import { chipStyles } from '../styles';

const looks = {
  open: { label: 'Open', style: chipStyles.yellow },
  closed: { label: 'Closed', style: chipStyles.yellow },
  hired: { label: 'Hired', style: chipStyles.green },
  paused: { label: 'Application Closed', style: chipStyles.peach },
};

interface Props {
  job: Job;
  facts: JobFacts;
  listType: JobListType;
}

/** How the job stands, and what is special about it. */
export function Standing({ job, facts, listType }: Props) {
  const { label, style } = looks[jobState(job.status)];
  const isReferred = listType === 'refer';
  return (
    <View style={styles.row}>
      <View style={[styles.status, (isReferred || facts.isInterstate) && styles.alone]}>
        <Text maxFontSizeMultiplier={growth.large} style={layoutStyles.regularTxtExtraSmall}>
          {'Status : '}
        </Text>
        <Text maxFontSizeMultiplier={growth.large} style={[chipStyles.chip, style]}>
          {label}
        </Text>
        {facts.artistCount > 0 && (
          <Text
            maxFontSizeMultiplier={growth.large}
            style={layoutStyles.regularTxtExtraSmall}
          >{`  |  ${facts.artistCount} applied`}</Text>
        )}
      </View>
      {isReferred && <ReferEarnJob jobDetails={job} btnType="small" source="job list" />}
      {facts.isInterstate && (
        <Text maxFontSizeMultiplier={growth.large} style={[chipStyles.chip, chipStyles.mint]}>
          Interstate Job
        </Text>
      )}
      <View style={styles.right}>
        <CommissionChip percent={facts.commission} textStyle={styles.commission} />
        {Boolean(job.category_name) && (
          <Text maxFontSizeMultiplier={growth.large} style={[chipStyles.chip, chipStyles.grey]}>
            {plainText(job.category_name)}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 8 },
  status: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', maxWidth: '100%' },
  // What stands at the left of the chips has a line with them.
  alone: { width: '100%' },
  // As small as the other chips.
  commission: { fontSize: fonts.paraSizeFive, lineHeight: fonts.lineHeightParaSizeFive },
  right: { alignItems: 'flex-end', gap: 4, marginLeft: 'auto' },
});
