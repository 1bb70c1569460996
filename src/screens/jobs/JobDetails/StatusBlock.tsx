import { StyleSheet, Text, View } from 'react-native';

import { buttonStyles, colors, layoutStyles } from '@/core/theme';
import { jobState } from '@/domain/jobFacts';

import { useOpenJob } from './openJob';

const looks = {
  open: { label: 'Open', backgroundColor: colors.secondary, color: colors.primary },
  paused: { label: 'Application Closed', backgroundColor: colors.peachColor, color: colors.primary },
  closed: { label: 'Closed', backgroundColor: colors.customRed, color: colors.white },
  hired: { label: 'Hired', backgroundColor: colors.green, color: colors.white },
};

export function StatusBlock() {
  const {
    job,
    facts: { artistCount },
  } = useOpenJob();
  const { label, backgroundColor, color } = looks[jobState(job.status)];
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={layoutStyles.regularTxtSmall}>{'Status :  '}</Text>
        <View style={[buttonStyles.labelBtnPrimary, styles.pill, { backgroundColor }]}>
          <Text style={[buttonStyles.btntxtExtraSmall, { color }]}>{label}</Text>
        </View>
      </View>
      {artistCount > 0 && (
        <Text style={layoutStyles.regularTxtSmall}>
          {`${artistCount} artist${artistCount > 1 ? 's' : ''} applied`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: { paddingVertical: 2 },
});
