/*
 * Joins the bar of filters to the sheet that it opens, and keeps which pane the sheet shows.
 * Whether the sheet is open is the parent's to know, and the categories loaded here serve both
 * children.
 */
import { useState } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';

import { filterKeys } from '../filter';
import type { Jobs } from '../OpenJob/useJobs';

import { FilterBar } from './FilterBar';
import { FilterSheet } from './FilterSheet';

interface Props {
  jobs: Jobs;
  /** The filter button below the list opens the sheet, too. */
  isOpen: boolean;
  onOpen: (isOpen: boolean) => void;
}

/** The bar that says how the list is narrowed, and the sheet that narrows it. */
export function JobFilters({ jobs, isOpen, onOpen }: Props) {
  const { listType } = jobs.query;
  const [first] = filterKeys(listType);
  const categories = useLoad(async () => rowsOf(await ApiCall.getAllServiceCategories()));
  // The pane is stored with the list it was chosen for. Once the list changes the two no longer
  // match, and the first pane of the new list is used in that same render, with no effect to reset
  // it.
  const [last, setLast] = useState({ listType, pane: first });
  const pane = last.listType === listType ? last.pane : first;
  const showPane = (next: typeof pane) => setLast({ listType, pane: next });

  // Must stay below the hooks, which have to run in the same order on each render.
  if (!first) return null;
  return (
    <>
      <FilterBar
        {...jobs.query}
        categories={categories.data ?? []}
        onPress={(key) => {
          showPane(key);
          onOpen(true);
        }}
      />
      <FilterSheet
        visible={isOpen}
        jobs={jobs}
        categories={categories}
        pane={pane}
        onPane={showPane}
        onClose={() => onOpen(false)}
      />
    </>
  );
}
