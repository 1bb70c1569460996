export { filesOf, relayAddress, without } from './rules';
export { SendingModals } from './SendingModals';
export { useSendMessage } from './useSendMessage';
