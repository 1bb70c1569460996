export { CallDialogs } from './CallDialogs';
export { MakeCallModal } from './modals';
