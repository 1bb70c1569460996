export { CallDialogs } from './CallDialogs';
export { MobileCalling } from './MobileCalling';
