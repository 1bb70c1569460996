import { useState } from 'react';

import type { Job, JobListType } from '@/core/records';

import { useJobChanges } from '../changes';

/** How many jobs the seller has saved, as the lists say it in their first row. */
export function useSavedCount() {
  const [count, setCount] = useState(0);

  useJobChanges((_, { wishlist_id }) => {
    if (wishlist_id !== undefined) setCount((now) => Math.max(0, now + (wishlist_id === null ? -1 : 1)));
  });

  const read = (listType: JobListType, [first]: Job[]) =>
    setCount((now) => (listType === 'favourite' ? (first?.total_data ?? 0) : (first?.wishlist_count ?? now)));
  return [count, read] as const;
}
