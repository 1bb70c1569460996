import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { FlagIcon } from '@/icons';
import { ReportSpamModal } from '@/screens/reporting';
import { Pressable } from '@/widgets';

import { useOpenJob } from './openJob';

export function ReportJob() {
  const { job } = useOpenJob();
  const [open, setOpen] = useState(false);

  function openReportSpamModal() {
    setOpen(true);
    MixPanelTrack.reportSpam(getSeller()?.seller_id, 'Job', job.id, 'view', 'NA', 'NA', '/find-jobs');
  }

  return (
    <>
      <Pressable accessibilityRole="button" style={styles.link} onPress={openReportSpamModal}>
        <FlagIcon width={18} height={18} filledColor={colors.secondaryBlack} />
        <Text style={layoutStyles.regularTxtSmall}>Report this Job</Text>
      </Pressable>
      <ReportSpamModal visible={open} type="Job" id={job.id} reportSpamModalOff={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6, paddingVertical: 10 },
});
