export { AttachmentModal } from './AttachmentModal';
