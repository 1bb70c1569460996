import type { ComponentType } from 'react';

import type { Id } from '@/core/api';
import type { OrderDetails } from '@/core/records';

interface CounterProps {
  order_id: Id;
  source: 'order-conversation';
  order: OrderDetails;
  isOffPlatformOnly: boolean;
  counterSubmitted: boolean;
  /** After an answer has been sent. */
  reCallApi: () => void;
  /** Told whenever its dialog opens or closes. */
  setCounterState: (isOpen: boolean) => void;
}

/**
 * The seller's answer to the mark of an order that went quiet. Not there yet: until then the notices of the
 * mark ask for none.
 */
export const CounterOTP: ComponentType<CounterProps> | undefined = undefined;

/**
 * The number of the seller's orders that went quiet, which opens their list. Not there yet: until then the
 * dashboard says nothing of them.
 */
export const OTPOrderCount: ComponentType<{ source: 'dashboard' }> | undefined = undefined;

/** The link "Learn More", which explains what a quiet order is. */
export const OTPDetails: ComponentType<{ source: 'dashboard' }> | undefined = undefined;
