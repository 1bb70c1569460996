export { relayAddress } from './rules';
export { SendingModals } from './SendingModals';
export { useSendMessage } from './useSendMessage';
