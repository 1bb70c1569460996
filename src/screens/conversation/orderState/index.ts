export { showCallModal } from './showCallModal';
export type { PaymentRequest } from './payments';
export type { OrderState } from './types';
export { useOrderState } from './useOrderState';
