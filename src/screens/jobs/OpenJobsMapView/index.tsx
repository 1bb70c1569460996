import { StyleSheet, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { Job, JobListType } from '@/core/records';
import { useSeller, useStore } from '@/core/store';
import { jobFacts, jobTitle } from '@/domain/jobFacts';
import { masked } from '@/domain/orderFacts';
import { showsProjectNames } from '@/domain/payoutAccount';
import { cornerRoom } from '@/widgets';
import { PlacesMap } from '@/widgets/map';

import { OpenJobsMapBlock } from './OpenJobsMapBlock';
import { placesOf, spotOf } from './rules';

interface Props {
  jobs: Job[];
  listType: JobListType;
}

/** The jobs of the list, each where it is wanted. */
export function OpenJobsMapView({ jobs, listType }: Props) {
  const seller = useSeller();
  const packages = useStore((state) => state.subscriptionDetails);
  const showsNames = useStore(showsProjectNames);
  const own = spotOf(seller);

  const factsOf = (job: Job) => jobFacts(job, { seller, packages, listType });
  const markers = placesOf(jobs).map(({ job, lat, lng }) => {
    const title = jobTitle(job, showsNames).join(' ');
    return { id: String(job.id), lat, lng, label: factsOf(job).isMasked ? masked(title) : title };
  });
  const jobOf = (id: string) => jobs.find((job) => String(job.id) === id)!;

  return (
    <PlacesMap
      start={own ?? markers[0] ?? { lat: 0, lng: 0 }}
      pin={own && { ...own, title: "I'm Here!" }}
      markers={markers}
      drawing={<View style={styles.circle} />}
      reach={RADIUS}
      onPress={(id) => {
        const job = jobOf(id);
        MixPanelTrack.mapViewJob(job.id, 'View Job Popover', factsOf(job).isInternational);
      }}
      callout={(id) => <OpenJobsMapBlock item={jobOf(id)} jobListType={listType} />}
      calloutWidth={260}
      covered={cornerRoom.paddingBottom}
    />
  );
}

const RADIUS = 30;

const styles = StyleSheet.create({
  circle: {
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    borderRadius: RADIUS,
    borderWidth: 1,
    borderColor: '#116c6a',
    backgroundColor: '#116c6aa1',
  },
});
