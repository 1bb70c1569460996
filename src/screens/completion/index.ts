import type { ComponentType } from 'react';

export { completionMail } from './mail';

interface CompleteProps {
  /** The job has been completed on the server. */
  experienceFormSubmitSuccess: () => void;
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
