import { createContext, useContext } from 'react';

import type { Id } from '@/core/api';
import type { OrderDetails } from '@/core/records';

import type { PaymentRequest } from './payments';
import type { OrderState } from './types';

/** What the chat can ask of the order panel: a new offer, or the form that tells how an artwork travels. */
export type PanelRequest = 'offer' | 'shipping';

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
  /** What the order panel has been asked for and hasn't opened yet. It answers with `usePanelRequest`. */
  panelRequest: PanelRequest | undefined;
  askPanel: (request: PanelRequest | undefined) => void;
  /** What the client is to be asked for, while the dialog for it is open. */
  paymentRequest: PaymentRequest | undefined;
  requestPayment: (request: PaymentRequest | undefined) => void;
}

const Context = createContext<OpenOrder | undefined>(undefined);

export const OpenOrderProvider = Context.Provider;

export function useOpenOrder() {
  const open = useContext(Context);
  if (!open) throw new Error('There is no order around this');
  return open;
}
