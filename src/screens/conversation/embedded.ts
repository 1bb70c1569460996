import type { ComponentType } from 'react';

import type { Id } from '@/core/api';
import type { OrderDetails, ServerText } from '@/core/records';

import type { PaymentRequest } from './orderState';

interface Dialog {
  visible: boolean;
}

/** What other features draw inside an order, and what it hands them. */
interface Embedded {
  /** The second tab: offers, or quotes and invoices. */
  Invoice: {
    orderId: Id;
    order: OrderDetails | undefined;
    soldProductDetail: object[];
    dummyOrder: boolean;
    /** Set while a new offer is asked for; `makeOffer(false)` once its editor has closed. */
    createOffer: boolean;
    makeOffer: (wanted: boolean) => void;
    /** Set until the shipping form is open. */
    updateShippingInformation: boolean;
    addUpdateShippingInformation: (wanted: boolean) => void;
    /** After a change of its status the panel hands the order over again. */
    storeOrderDetails: (details: OrderDetails[]) => void;
    /** Puts one of the panel's documents beside the message box. */
    updateAttachmentString: (link: string) => void;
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
  /** Asks the client to pay the rest, or to release what is held. */
  RequestPaymentModal: { order: OrderDetails; request: PaymentRequest; closeRequestModal: () => void };
}

/** A control shows only while what it opens is in here. */
export const embedded: { [Name in keyof Embedded]?: ComponentType<Embedded[Name]> } = {};
