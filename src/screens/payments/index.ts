import type { ComponentType } from 'react';

import type { OrderDetails } from '@/core/records';
import type { PaymentRequest } from '@/screens/openOrder';

export { ConnectStripe } from './ConnectStripe';
export { PayoutAccountNotice } from './PayoutAccountNotice';

interface RequestProps {
  order: OrderDetails;
  request: PaymentRequest;
  closeRequestModal: () => void;
}

/**
 * Asks the client to pay the rest, or to release what is held. Not there yet: until then nothing offers it.
 */
export const RequestPaymentModal: ComponentType<RequestProps> | undefined = undefined;
