export { CallDialogs } from './CallDialogs';
export { CalendarInviteModal, MakeCallModal } from './modals';
