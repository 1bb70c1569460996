import { useEffect, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import type { JobsFilter } from '@/core/records';
import { ListScreen } from '@/widgets';

import { isFiltered } from '../filter';
import { JobBlock } from '../JobBlock';
import { JobFilters } from '../JobFilters';
import { OpenJobsMapView } from '../OpenJobsMapView';

import { FilterButton } from './FilterButton';
import { Header } from './Header';
import { JobsListType } from './JobsListType';
import { MoreSheet } from './MoreSheet';
import { SearchHeader } from './SearchHeader';
import { useJobs } from './useJobs';

/** What an artist sees whom clients can see. */
export function LiveJobs({ first }: { first: JobsFilter }) {
  const jobs = useJobs(first);
  const { listType } = jobs.query;
  const [showsMap, showMap] = useState(false);
  const [isFilterOpen, openFilter] = useState(false);

  useEffect(() => void MixPanelTrack.findJobs('all'), []);

  const turnMap = () => {
    if (!showsMap) MixPanelTrack.mapViewTrack();
    showMap(!showsMap);
  };

  return (
    <>
      {jobs.typed === undefined ? (
        <Header
          heading={<JobsListType shown={listType} savedCount={jobs.savedCount} onChoose={jobs.choose} />}
          onSearch={isFiltered(listType) ? () => jobs.type('') : undefined}
          showsMap={showsMap}
          onMap={turnMap}
        />
      ) : (
        <SearchHeader
          text={jobs.typed}
          onType={jobs.type}
          onSearch={jobs.submitSearch}
          onClose={jobs.closeSearch}
        />
      )}
      <JobFilters jobs={jobs} isOpen={isFilterOpen} onOpen={openFilter} />
      {showsMap && jobs.data?.length ? (
        <OpenJobsMapView jobs={jobs.data} listType={listType} />
      ) : (
        <ListScreen
          {...jobs}
          render={(job) => <JobBlock item={job} jobListType={listType} />}
          empty="Oops! No data Found"
        />
      )}
      {isFiltered(listType) && <FilterButton onPress={() => openFilter(true)} />}
      <MoreSheet refers={listType === 'refer'} />
    </>
  );
}
