import type { ComponentType } from 'react';

import type { Job } from '@/core/records';

interface ReferProps {
  jobDetails: Job;
  btnType: 'small' | 'regular';
  /** Said in analytics. */
  source: string;
}

/** Not there yet: until then nothing offers to refer a job. */
export const ReferEarnJob: ComponentType<ReferProps> | undefined = undefined;
