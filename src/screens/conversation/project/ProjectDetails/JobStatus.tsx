/*
 * Shows a job's status as a coloured label, with the job's id at the other end of the row. The
 * stored status is first reduced by jobStatus to one of three names, and that name serves both as
 * the text and as the key to the colours.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Job } from '@/core/records';
import { buttonStyles, colors, layoutStyles } from '@/core/theme';

import { jobStatus } from '../rules';

/**
 * The keys must match the names that jobStatus returns, since a name without an entry here would
 * make the destructuring below fail.
 */
const looks = {
  Hired: { backgroundColor: colors.green, color: colors.white },
  Closed: { backgroundColor: colors.customRed, color: colors.white },
  Open: { backgroundColor: colors.secondary, color: colors.primary },
};

export function JobStatus({ job }: { job: Job }) {
  const status = jobStatus(job.status);
  const { color, backgroundColor } = looks[status];
  return (
    <View style={styles.row}>
      <View style={styles.status}>
        <Text style={layoutStyles.regularTxtSmall}>Status :</Text>
        <View style={[buttonStyles.labelBtnPrimary, { backgroundColor }]}>
          <Text style={[buttonStyles.btntxtExtraSmall, { color }]}>{status}</Text>
        </View>
      </View>
      <Text style={layoutStyles.regularTxtSmall}>{`Job Id : #${job.id}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: 8 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
