export { AttachmentAction, showAttachmentSheet, type AttachmentSource } from './AttachmentAction';
export { imagesOf, linksOf, nameOf, shortNameOf } from './files';
export { openPaymentFile } from './openPaymentFile';
export { OrderAttachments } from './OrderAttachments';
export { AttachmentModal } from './players';
export { ShowAttachment, ShowMessageAttachment } from './ShowAttachment';
