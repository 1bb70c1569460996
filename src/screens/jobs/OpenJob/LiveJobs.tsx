import { useEffect, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import type { JobsFilter } from '@/core/records';
import { refreshImageCounts, refreshPackages } from '@/core/refresh';
import { useSeller } from '@/core/store';
import { checkPayoutAccount } from '@/domain/payoutAccount';
import { SubscriptionRole } from '@/domain/tiers';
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
  void checkPayoutAccount('/find-jobs');
  void refreshImageCounts();
}

/** What a seller sees whom clients can see. */
export function LiveJobs({ first }: { first: JobsFilter }) {
  const jobs = useJobs(first);
  const { listType } = jobs.query;
  const [showsMap, showMap] = useState(false);
  const [isFilterOpen, openFilter] = useState(false);
  const tier = useSeller((seller) => seller?.subscription_role);

  useEffect(() => {
    MixPanelTrack.findJobs('all');
    refreshRecords();
  }, []);
  // Also when the tier changes while the tab is there: without its package every job would be out of reach.
  useEffect(() => {
    if (tier !== SubscriptionRole.silver && tier !== null) void refreshPackages();
  }, [tier]);

  const turnMap = () => {
    if (!showsMap) MixPanelTrack.mapViewTrack();
    showMap(!showsMap);
  };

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
      {showsMap && jobs.data?.length ? (
        <OpenJobsMapView jobs={jobs.data} listType={listType} />
      ) : (
        <JobList jobs={jobs} />
      )}
      {isFiltered(listType) && <FilterButton onPress={() => openFilter(true)} />}
      <MoreSheet refers={listType === 'refer'} view={jobs.view} />
    </>
  );
}
