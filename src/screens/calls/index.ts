export { CallDialogs } from './CallDialogs';
export { AddNotesModal, CalendarInviteModal, MakeCallModal } from './modals';
