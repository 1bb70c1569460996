export { copyRelayAddress } from './copyRelayAddress';
export { SuspendAccountModal } from './SuspendAccountModal';
