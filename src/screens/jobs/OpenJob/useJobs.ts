/*
 * Turns what a live seller does into queries, and returns the jobs together with the actions that
 * change them. The query and its results are held by useShown; the actions send their changes
 * through show, which fills in the rest. The typed text waits in a ref until a query takes it
 * along.
 */
import { useRef, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { plainDigits } from '@/core/helpers';
import { ShowMessage } from '@/core/notices';
import type { JobListType, JobsFilter } from '@/core/records';
import { getSeller } from '@/core/store';
import { storage } from '@/device/storage';

import {
  clearedFilter,
  filterAfterSearch,
  isFiltered,
  savedFilter,
  searchFilter,
  withOwnCategories,
  type JobQuery,
} from '../filter';

import { useRenewal } from './useRenewal';
import { useShown } from './useShown';

const track = (action: string) => MixPanelTrack.jobsAdvanceFilter(getSeller()?.seller_id, action);

function trackList(listType: JobListType) {
  const id = getSeller()?.seller_id;
  if (listType === 'favourite') MixPanelTrack.viewFavouriteJobs(id);
  else if (listType === 'archived') MixPanelTrack.viewArchivedJobs(id);
  else MixPanelTrack.findJobs(listType);
}

/** The list of a live seller, and all that they can do to get another one. */
export function useJobs(first: JobsFilter) {
  const { show: showQuery, renew, ...shown } = useShown(first);
  const { listType, filter, search } = shown.query;
  /** While the search field is open; another number empties it. */
  const [field, setField] = useState<number>();
  // Not a state: the list isn't drawn for each letter.
  const typed = useRef('');
  // Opening counts up, so an open field goes from 1 to 2 and is emptied; closing sets undefined,
  // and the next opening starts at 1 again.
  const restartSearch = (isOpen: boolean) => {
    typed.current = '';
    setField((last = 0) => (isOpen ? last + 1 : undefined));
  };

  // The typed text goes along with any query, sent off or not, unless the changes name a search of
  // their own: they are spread last and win.
  const show = (changes: Partial<JobQuery>) =>
    showQuery({ ...shown.query, search: typed.current, ...changes });
  const cleared = () => clearedFilter(filter, getSeller());

  useRenewal(() => renew({ ...shown.query, filter: withOwnCategories(filter, getSeller()) }));

  return {
    ...shown,

    field,
    openSearch: () => restartSearch(true),
    type: (text: string) => void (typed.current = plainDigits(text)),

    // A list with filters starts from a cleared one; for the others the filter is carried along as
    // it is.
    choose(next: JobListType) {
      trackList(next);
      void show({ listType: next, filter: isFiltered(next) ? cleared() : filter });
    },

    /** Pulling the list also forgets how it was narrowed. */
    refresh: () => show({ filter: isFiltered(listType) ? cleared() : filter }),

    submitSearch() {
      MixPanelTrack.jobSearch(getSeller()?.seller_id, typed.current);
      void show({ filter: searchFilter(filter, getSeller()) });
    },

    closeSearch() {
      // Must be read before restartSearch empties the ref. If nothing was typed or searched for,
      // the list stays and no query is sent.
      const isUsed = typed.current || search;
      restartSearch(false);
      if (isUsed) void show({ filter: filterAfterSearch(filter), search: '' });
    },

    /** Tells whether the list came. The phone remembers how the local one was narrowed. */
    async applyFilter(next: JobsFilter) {
      // Stored before the query runs, so the choice is kept even if the list doesn't come.
      if (listType === 'all') await storage.set('jobsFilter', savedFilter(next, getSeller()));
      track('Apply Filters');
      const isThere = await show({ filter: next });
      if (isThere) ShowMessage.message('Filters Applied');
      return isThere;
    },

    async clearFilters() {
      await storage.remove('jobsFilter');
      // An open field stays open but gets a new number, which empties it; a closed one stays
      // closed.
      restartSearch(field !== undefined);
      const isThere = await show({ filter: cleared(), search: '' });
      if (isThere) ShowMessage.message('All Filters Cleared');
      return isThere;
    },
  };
}

export type Jobs = ReturnType<typeof useJobs>;
