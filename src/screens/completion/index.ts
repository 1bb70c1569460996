import type { ComponentType } from 'react';

import type { OrderDetails } from '@/core/records';

export { completionMail } from './mail';

interface CompleteProps {
  /** The one to complete. Its panel and its sale can both ask for that. */
  order: OrderDetails;
  /** The job has been completed on the server. It is waited for. */
  experienceFormSubmitSuccess: () => unknown;
  /** There is nothing left to ask: the host takes it away. */
  closeExperienceModal: () => void;
}

// Not there yet: until then nothing offers to complete a job.
export const OrderCompleteModal: ComponentType<CompleteProps> | undefined = undefined;
