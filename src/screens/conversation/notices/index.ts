export { CanvasOrderModal } from './CanvasOrderModal';
export { copyRelayAddress } from './copyRelayAddress';
export { SuspendAccountModal } from './SuspendAccountModal';
