import type { Id } from '@/core/api';
import type { LoadState } from '@/core/hooks';
import type { ChatMessage, Offer, OrderDetails } from '@/core/records';

import type { Sale, Shipment } from './shipping';

/** What the conversation tells about its order. */
export interface Question {
  orderId: Id;
  /** The newest message of either side, for the clock that runs while nobody writes. */
  lastMessage: ChatMessage | undefined;
  dummyOrder: boolean;
}

interface Access {
  /** False until it is known whether the seller may read the order. */
  isReady: boolean;
  isStripeAccountCompleted: boolean;
  showCreditCardBlock: boolean;
  /** Texts of the order are masked. */
  showPaymentSubscriptionBlock: boolean;
}

interface Payments {
  /** The order's offers, or its invoices if it is an older one. */
  offerList: Offer[];
  /** Those that the client has paid something for. */
  buyerPaymentList: Offer[];
}

interface Shipping {
  /** The sale of a finished artwork, if the order is one. */
  soldProductDetail: Sale[];
  shipment: Shipment | undefined;
  showUpdateShipping: boolean;
}

interface OffPlatform {
  quiteOtpBlock: boolean;
  /** The seller has said why the order went quiet. */
  counterOTPOrderStatus: boolean;
  getCounterOTPOrderDetail: () => void;
  clockAlertDays: number;
  showOffPlatformCheckAlert: boolean;
  /** Counts the clock again after a message. */
  checkOTPDateValidation: () => void;
}

/** How the open order stands, as far as it decides what the conversation shows. */
export interface OrderState extends Access, Payments, Shipping, OffPlatform {
  /** The record that all of this is drawn from; missing until it has been loaded. */
  order: OrderDetails | undefined;
  loading: LoadState;
  reload: () => void;
  /** The agreement on orders with a high budget has to be signed before the seller works on this one. */
  mustSign: boolean;
  closeAgreement: () => void;
}
