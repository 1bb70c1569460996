import { useEffect, useEffectEvent } from 'react';

import { createListeners } from '@/core/listeners';
import type { Job } from '@/core/records';

type News = [id: Job['id'], changes: Partial<Job>];

const { subscribe, tell } = createListeners<News>();

/** After the seller has done something about a job, so that its rows show it when they come back. */
export const tellJobChanged = tell;

/** For lists, which know a job by its row: `useJobChanges((id, changes) => …)`. */
export function useJobChanges(take: (...news: News) => void) {
  const latest = useEffectEvent(take);
  useEffect(() => subscribe((...news) => latest(...news)), []);
}
