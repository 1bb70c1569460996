export { AttachmentAction, showAttachmentSheet, type AttachmentSource } from './AttachmentAction';
export { imagesOf, linksOf } from './files';
export { OrderAttachments } from './OrderAttachments';
export { AttachmentModal } from './players';
export { ShowAttachment, ShowMessageAttachment } from './ShowAttachment';
