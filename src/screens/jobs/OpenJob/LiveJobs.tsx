/*
 * Puts together the screen of a live seller: header or search field, filters, and the jobs as a
 * list or on a map. The query and its results belong to useJobs; kept here is only whether the map
 * and the filter sheet are open. The children call the actions of jobs, and the data that follows
 * comes down to whichever view is shown.
 */
import { useEffect, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { useRecords } from '@/core/hooks';
import type { JobsFilter } from '@/core/records';
import { refreshImageCounts } from '@/core/refresh';
import { useSeller } from '@/core/store';
import { checkPayoutAccount } from '@/domain/payoutAccount';
import { needsPackages } from '@/domain/tiers';
import { CornerButton } from '@/widgets';

import { isFiltered } from '../filter';
import { JobFilters } from '../JobFilters';
import { OpenJobsMapView } from '../OpenJobsMapView';

import { Header } from './Header';
import { JobList } from './JobList';
import { Mark } from './marks';
import { MoreSheet } from './MoreSheet';
import { SearchHeader } from './SearchHeader';
import { useJobs } from './useJobs';

const FilterButton = ({ onPress }: { onPress: () => void }) => (
  <CornerButton label="Filters" onPress={onPress}>
    <Mark kind="funnel" size={26} />
  </CornerButton>
);

/** What decides how much of a job the seller may read, and whether they may answer it. */
function refreshRecords() {
  // Neither is awaited, so a slow answer holds up neither the other nor the list.
  void checkPayoutAccount('OpenJob');
  void refreshImageCounts();
}

/** What a seller sees whom clients can see. */
export function LiveJobs({ first }: { first: JobsFilter }) {
  const jobs = useJobs(first);
  const { listType } = jobs.query;
  const [showsMap, showMap] = useState(false);
  const [isFilterOpen, openFilter] = useState(false);
  const isLimited = useSeller((seller) => needsPackages(seller?.subscription_role));
  // Asked for beside the jobs, which aren't drawn before it is known how much of them the seller may read.
  const packages = useRecords(...(isLimited ? (['packages'] as const) : []));
  // Until the packages are there, their state takes the place of the jobs' own and the data is
  // held back. The order of the spreads matters: packages must come after jobs to win.
  const shown = packages.state === 'there' ? jobs : { ...jobs, ...packages, data: undefined };

  // Runs when the screen mounts, not for each list: useJobs tracks later choices itself.
  useEffect(() => {
    MixPanelTrack.findJobs('all');
    refreshRecords();
  }, []);

  const turnMap = () => {
    // Read before the switch, so that only turning the map on is tracked, not going back to the
    // list.
    if (!showsMap) MixPanelTrack.mapViewTrack();
    showMap(!showsMap);
  };

  // The map needs at least one job. With none, or while data is held back, JobList is drawn even
  // if showsMap is true, as it can show the waiting, failed and empty states.
  return (
    <>
      {jobs.field === undefined ? (
        <Header jobs={jobs} showsMap={showsMap} onMap={turnMap} />
      ) : (
        <SearchHeader
          field={jobs.field}
          onType={jobs.type}
          onSearch={jobs.submitSearch}
          onClose={jobs.closeSearch}
        />
      )}
      <JobFilters jobs={jobs} isOpen={isFilterOpen} onOpen={openFilter} />
      {showsMap && shown.data?.length ? (
        <OpenJobsMapView jobs={shown.data} listType={listType} />
      ) : (
        <JobList jobs={shown} />
      )}
      {isFiltered(listType) && shown.state !== 'failed' && <FilterButton onPress={() => openFilter(true)} />}
      <MoreSheet refers={listType === 'refer'} view={jobs.view} />
    </>
  );
}
