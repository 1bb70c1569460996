import type { ReactNode } from 'react';

import type { Id } from '@/core/api';
import type { ChatMessage, OrderDetails } from '@/core/records';

/** What the conversation tells about its order. */
export interface Question {
  orderId: Id;
  order: OrderDetails | undefined;
  /** The newest message of either side, for the clock that runs while nobody writes. */
  lastMessage: ChatMessage | undefined;
  dummyOrder: boolean;
}

/** How the open order stands, as far as it decides what the conversation shows. */
export interface OrderState {
  /** False until it is known whether the seller may read the order. */
  isReady: boolean;
  /** Stands in place of the message box while the seller can't answer. */
  block: ReactNode;
  isStripeAccountCompleted: boolean;
  showCreditCardBlock: boolean;
  showPaymentSubscriptionBlock: boolean;
  /** The order's offers, or its invoices if it is an older one. */
  offerList: { offer_count?: number | string | null }[];
  /** Those that the client has paid something for. */
  buyerPaymentList: object[];
  /** What the seller may ask for about the payment that a notice tells of. */
  paymentAction: (notice: ChatMessage) => { label: string; onPress: () => void } | undefined;
  showCanvasNudge: boolean;
  quiteOtpBlock: boolean;
  clockAlertDays: number;
  showOffPlatformCheckAlert: boolean;
  /** Counts the clock again after a message. */
  checkOTPDateValidation: () => void;
  /** Reminds a seller who has just written to turn notifications on. */
  checkNotificationPermission: () => void;
}

const nothingInTheWay: OrderState = {
  isReady: true,
  block: null,
  isStripeAccountCompleted: true,
  showCreditCardBlock: false,
  showPaymentSubscriptionBlock: false,
  offerList: [],
  buyerPaymentList: [],
  paymentAction: () => undefined,
  showCanvasNudge: false,
  quiteOtpBlock: false,
  clockAlertDays: 0,
  showOffPlatformCheckAlert: false,
  checkOTPDateValidation() {},
  checkNotificationPermission() {},
};

/** Nothing is checked yet: every order can be answered. */
export const useOrderState = (_question: Question): OrderState => nothingInTheWay;
