export type { Chat, Written } from './chat';
export { instagramFeed, relayAddress } from './rules';
export { SendingModals } from './SendingModals';
export { SensitiveLinkModal } from './SensitiveLinkModal';
export { useDraft } from './useDraft';
export { useSendMessage } from './useSendMessage';
