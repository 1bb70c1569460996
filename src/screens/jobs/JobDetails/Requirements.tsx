import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useServiceData } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { placeText, type Requirement } from '@/domain/project';
import { Fact, Heading, MapQuestion, PlaceFact, SizeChartModal } from '@/widgets/project';

import { Budget } from './Budget';
import { Contact } from './Contact';
import { useOpenJob } from './openJob';
import { requirementsOf } from './rules';

const factOf = ({ kind, label, value }: Requirement) => (
  <Fact key={kind} kind={kind} label={label}>
    {kind === 'size' ? (
      <>
        <Text style={layoutStyles.regularTxtSmall}>{`${value}  `}</Text>
        <SizeChartModal />
      </>
    ) : (
      value
    )}
  </Fact>
);

export function Requirements() {
  const { job, facts } = useOpenJob();
  const [before, after] = requirementsOf(job, useServiceData());
  const [onMap, showOnMap] = useState<string>();
  const place = placeText(job);

  return (
    <View style={styles.block}>
      <Heading>Specific Requirements</Heading>
      <View style={styles.grid}>
        {before.map(factOf)}
        <Budget />
        {after.map(factOf)}
        {job.google_address !== '' && place !== '' && (
          <PlaceFact label="Location" place={place} blocked={facts.subscriptionBlock} showOnMap={showOnMap} />
        )}
        <Contact />
      </View>
      <MapQuestion place={onMap} onClose={() => showOnMap(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.borderDivisionColor,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
