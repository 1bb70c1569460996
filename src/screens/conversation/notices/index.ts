export { CanvasOrderModal } from './CanvasOrderModal';
export { copyRelayAddress } from './copyRelayAddress';
export { helpPage, openHelpArticle } from '@/core/helpers';
export { SuspendAccountModal } from './SuspendAccountModal';
