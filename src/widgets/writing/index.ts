export { CallingFeature } from './CallingFeature';
export { MessageBox } from './MessageBox';
export { SensitiveLinkModal } from './SensitiveLinkModal';
export { useDraft } from './useDraft';
