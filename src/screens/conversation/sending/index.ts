export type { Chat, Written } from './chat';
export { instagramFeed, relayAddress } from './rules';
export { SendingModals } from './SendingModals';
export { useSendMessage } from './useSendMessage';
