import { useState } from 'react';

import type { Job, JobListType } from '@/core/records';

import { useJobChanges } from '../changes';
import { countOf } from '../rules';

/** How many jobs the seller has saved, as the lists say it in their first row. */
export function useSavedCount() {
  const [count, setCount] = useState(0);

  useJobChanges((_, { wishlist_id }) => {
    if (wishlist_id !== undefined) setCount((now) => Math.max(0, now + (wishlist_id === null ? -1 : 1)));
  });

  const read = (listType: JobListType, rows: Job[]) =>
    setCount((now) => (listType === 'favourite' ? countOf(rows) : (rows[0]?.wishlist_count ?? now)));
  return [count, read] as const;
}
