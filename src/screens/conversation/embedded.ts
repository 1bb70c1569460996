import type { ComponentType } from 'react';

import type { Id } from '@/core/api';
import type { OrderDetails, ServerText } from '@/core/records';

import type { OrderState, PaymentRequest } from './orderState';

interface Dialog {
  visible: boolean;
}

/** What other features draw inside an order, and what it hands them. */
interface Embedded {
  /** The second tab: offers, or quotes and invoices. */
  Invoice: {
    orderId: Id;
    order: OrderDetails | undefined;
    state: OrderState;
    userFirst: string;
    userLast: string;
    dummyOrder: boolean;
    /** Set while a new offer is asked for; `makeOffer(false)` once its editor has closed. */
    createOffer: boolean;
    makeOffer: (wanted: boolean) => void;
    /** Set until the shipping form is open. */
    updateShippingInformation: boolean;
    addUpdateShippingInformation: (wanted: boolean) => void;
    /** Puts one of the panel's documents beside the message box. */
    updateAttachmentString: (link: string) => void;
    jumpTo: (tab: 'chat' | 'invoice') => void;
  };
  ReportSpamModal: Dialog & {
    type: 'Order';
    sellerId: Id | undefined;
    id: Id;
    reportSpamModalOff: () => void;
  };
  MakeCallModal: { orderDetails: OrderDetails[] };
  AddNotesModal: Dialog & {
    orderId: Id;
    notes: ServerText;
    notesModalOff: (saved: boolean) => void;
  };
  CallStatusModal: Dialog & { userFirst: string; callStautsModalOff: () => void };
  CallReviewModal: Dialog & { callReviewModalOff: () => void; navigateToCallReview: () => void };
  CalendarInviteModal: Dialog & {
    userFirst: string;
    userLast: string;
    orderId: Id;
    userId: Id;
    showCreditCardBlock: boolean;
  };
  /** The seller's answer to the mark of an order that went quiet. */
  CounterOTP: {
    order_id: Id;
    source: 'order-conversation';
    order: OrderDetails;
    isOffPlatformOnly: boolean;
    counterSubmitted: boolean;
    /** After an answer has been sent. */
    reCallApi: () => void;
    /** Told whenever its dialog opens or closes. */
    setCounterState: (isOpen: boolean) => void;
  };
  /** Asks the client to pay the rest, or to release what is held. */
  RequestPaymentModal: { order: OrderDetails; request: PaymentRequest; closeRequestModal: () => void };
}

/** A control shows only while what it opens is in here. */
export const embedded: { [Name in keyof Embedded]?: ComponentType<Embedded[Name]> } = {};
