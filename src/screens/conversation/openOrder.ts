import { createContext, useContext } from 'react';

import type { Id } from '@/core/api';
import type { OrderDetails } from '@/core/records';

import type { OrderState } from './orderState';

/** The order on the screen, for everything that is drawn in it. */
export interface OpenOrder {
  orderId: Id;
  /** Missing until it has been loaded. */
  order: OrderDetails | undefined;
  userFirst: string;
  userLast: string;
  /** The sample order of the product tour: nothing can be sent. */
  dummyOrder: boolean;
  state: OrderState;
  /** The project's details. */
  openActionSheet: () => void;
  // Each is missing while there is nothing for it to open, and so are the controls that call it.
  createOffer?: () => void;
  updateShippingInformation?: () => void;
  showCallModal?: () => void;
}

const Context = createContext<OpenOrder | undefined>(undefined);

export const OpenOrderProvider = Context.Provider;

export function useOpenOrder() {
  const open = useContext(Context);
  if (!open) throw new Error('There is no order around this');
  return open;
}
