import type { ComponentType } from 'react';

interface NotesProps {
  notesModalOff: (saved: boolean) => void;
}

interface StatusProps {
  callStautsModalOff: () => void;
}

interface ReviewProps {
  callReviewModalOff: () => void;
  navigateToCallReview: () => void;
}

// None of these is there yet: until then the buttons that open them stay away.
export const MakeCallModal: ComponentType | undefined = undefined;
export const AddNotesModal: ComponentType<NotesProps> | undefined = undefined;
export const CallStatusModal: ComponentType<StatusProps> | undefined = undefined;
export const CallReviewModal: ComponentType<ReviewProps> | undefined = undefined;
export const CalendarInviteModal: ComponentType | undefined = undefined;
