import type { ComponentType } from 'react';

import type { Id } from '@/core/api';
import type { OrderDetails, ServerText } from '@/core/records';

interface Dialog {
  visible: boolean;
}

interface CallProps {
  orderDetails: OrderDetails[];
}

interface NotesProps extends Dialog {
  orderId: Id;
  notes: ServerText;
  notesModalOff: (saved: boolean) => void;
}

interface StatusProps extends Dialog {
  userFirst: string;
  callStautsModalOff: () => void;
}

interface ReviewProps extends Dialog {
  callReviewModalOff: () => void;
  navigateToCallReview: () => void;
}

interface MeetingProps extends Dialog {
  userFirst: string;
  userLast: string;
  orderId: Id;
  userId: Id;
  showCreditCardBlock: boolean;
}

// None of these is there yet: until then the buttons that open them stay away.
export const MakeCallModal: ComponentType<CallProps> | undefined = undefined;
export const AddNotesModal: ComponentType<NotesProps> | undefined = undefined;
export const CallStatusModal: ComponentType<StatusProps> | undefined = undefined;
export const CallReviewModal: ComponentType<ReviewProps> | undefined = undefined;
export const CalendarInviteModal: ComponentType<MeetingProps> | undefined = undefined;
