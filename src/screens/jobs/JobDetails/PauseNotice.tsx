import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { jobState } from '@/domain/jobFacts';
import { MinusCircleIcon } from '@/icons';

import { useOpenJob } from './openJob';

/** The client has enough answers for now. */
export function PauseNotice() {
  const {
    job,
    facts: { artistCount },
  } = useOpenJob();
  if (jobState(job.status) !== 'paused') return null;
  return (
    <View style={styles.line}>
      <MinusCircleIcon width={18} height={18} filledColor={colors.customRed} />
      <Text style={[layoutStyles.regularTxtSmall, layoutStyles.redTxt, styles.text]}>
        {`No Longer Accepting Application${artistCount ? `, ${artistCount} applied` : ''}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
