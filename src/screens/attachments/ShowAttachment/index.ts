export { ShowAttachment } from './ShowAttachment';
export { ShowMessageAttachment } from './ShowMessageAttachment';
