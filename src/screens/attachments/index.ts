export { AttachmentAction, showAttachmentSheet, type AttachmentSource } from './AttachmentAction';
export { imagesOf, linksOf, nameOf } from './files';
export { openPaymentFile } from './openPaymentFile';
export { OrderAttachments } from './OrderAttachments';
export { AttachmentModal } from './players';
export { ShowAttachment, ShowMessageAttachment } from './ShowAttachment';
