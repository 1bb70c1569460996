export { CallingFeature } from './CallingFeature';
export { MessageBox, messageBoxHeight } from './MessageBox';
export { SensitiveInfoModal } from './SensitiveInfoModal';
export { SensitiveLinkModal } from './SensitiveLinkModal';
export { useDraft, useDraftFiles } from './useDraft';
