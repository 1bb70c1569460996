import { useState } from 'react';

import type { Job, JobListType } from '@/core/records';

import { useJobChanges } from '../changes';
import { isListed } from '../rules';

/** How many jobs the seller has saved, as the lists say it in their first row. */
export function useSavedCount() {
  const [count, setCount] = useState(0);
  /** The other lists count those, too, that aren't listed any more. */
  const [gone, setGone] = useState(0);

  useJobChanges((_, { wishlist_id }) => {
    if (wishlist_id !== undefined) setCount((now) => Math.max(0, now + (wishlist_id === null ? -1 : 1)));
  });

  function read(listType: JobListType, rows: Job[]) {
    const [first] = rows;
    const isSaved = listType === 'favourite';
    if (isSaved) setGone(rows.filter((job) => !isListed(job)).length);
    setCount((now) => (isSaved ? (first?.total_data ?? 0) : (first?.wishlist_count ?? now)));
  }
  return [count - gone, read] as const;
}
