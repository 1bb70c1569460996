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

interface ShippingProps {
  /** The order has news: something was saved. */
  getDetails: () => void;
  handleUpdateOrderStatusModal: () => void;
}

// None of these is there yet: until then nothing offers to complete a job, or to tell how an artwork travels.
export const OrderCompleteModal: ComponentType<CompleteProps> | undefined = undefined;
export const UpdateOrderStatusModal: ComponentType<ShippingProps> | undefined = undefined;
