import { useEffect, useEffectEvent } from 'react';

import type { Job } from '@/core/records';

type Listener = (id: Job['id'], changes: Partial<Job>) => void;

const listeners = new Set<Listener>();

/** After the seller has done something about a job, so that its rows show it when they come back. */
export const tellJobChanged: Listener = (id, changes) => listeners.forEach((listen) => listen(id, changes));

/** For lists, which know a job by its row: `useJobChanges((id, changes) => …)`. */
export function useJobChanges(take: Listener) {
  const latest = useEffectEvent(take);
  useEffect(() => {
    const listen: Listener = (id, changes) => latest(id, changes);
    listeners.add(listen);
    return () => void listeners.delete(listen);
  }, []);
}
