import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { Job, JobListType } from '@/core/records';
import { useSeller, useStore } from '@/core/store';
import { growth, layoutStyles } from '@/core/theme';
import { jobTitle } from '@/domain/jobFacts';
import { isNothing } from '@/domain/money';
import { masked } from '@/domain/orderFacts';
import { showsProjectNames } from '@/domain/payoutAccount';
import { budgetText, returnDeadlineDateTypeText } from '@/domain/project';
import { BusyButton, Pressable } from '@/widgets';

import { Approximate } from '../Approximate';
import { openJobPage } from '../openJobPage';
import { cardStyles } from '../styles';
import { useJobFacts } from '../useJobFacts';

import { MapFoot } from './MapFoot';
import { MapStanding } from './MapStanding';

const MapFact = ({ label, children }: { label: string; children: string }) => (
  <Text maxFontSizeMultiplier={growth.large} style={layoutStyles.regularTxtExtraSmall}>
    <Text style={styles.label}>{label}</Text>
    {`  ${children}`}
  </Text>
);

interface Props {
  item: Job;
  jobListType: JobListType;
}

/** What the map tells of a job that was pressed. */
export function OpenJobsMapBlock({ item: job, jobListType }: Props) {
  const facts = useJobFacts(job, jobListType);
  const own = useSeller((seller) => seller?.currency);
  const title = jobTitle(job, useStore(showsProjectNames)).join(' ');

  function openJobPageFromMap() {
    MixPanelTrack.mapViewJob(job.id, 'View Job Details', facts.isInternational);
    openJobPage(job, jobListType);
  }

  return (
    // The button within says what a press does.
    <Pressable accessible={false} tabIndex={-1} onPress={openJobPageFromMap} style={styles.block}>
      {/* On a map there is less room for large text than on the page that the button opens. */}
      <Text maxFontSizeMultiplier={growth.large} style={[cardStyles.title, styles.title]}>
        {facts.isMasked ? masked(title) : title}
      </Text>
      <MapFact label="Deadline">{returnDeadlineDateTypeText(job.deadline_date, job.deadline_type)}</MapFact>
      {!isNothing(job.budget) && (
        <View>
          <MapFact label="Budget">{budgetText(job.budget!, job.currency, own)}</MapFact>
          <Approximate budget={job.budget} currency={job.currency} />
        </View>
      )}
      <MapStanding job={job} facts={facts} />
      <MapFoot job={job} isInternational={facts.isInternational} />
      <BusyButton
        label="View Job"
        onPress={() => openJobPage(job, jobListType)}
        style={styles.button}
        textStyle={layoutStyles.semiBoldTxt}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6, padding: 12 },
  title: { flex: 0 },
  button: { minHeight: 42, marginTop: 4, marginBottom: 0 },
  label: layoutStyles.semiBoldTxt,
});
