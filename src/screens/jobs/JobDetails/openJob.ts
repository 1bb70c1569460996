import { createContext, useContext } from 'react';

import type { Job, JobListType } from '@/core/records';
import type { JobFacts } from '@/domain/jobFacts';

/** The job on the screen, for everything that is drawn of it. */
export interface OpenJob {
  job: Job;
  facts: JobFacts;
  /** The list that it was opened from, if it was one. */
  listType: JobListType | undefined;
  /** False once the seller has gone on to something else. */
  isHere: () => boolean;
  reload: () => unknown;
}

const Context = createContext<OpenJob | undefined>(undefined);

export const OpenJobProvider = Context.Provider;

export function useOpenJob() {
  const open = useContext(Context);
  if (!open) throw new Error('There is no job around this');
  return open;
}
