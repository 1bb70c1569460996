export { CanvasOrderModal } from './CanvasOrderModal';
export { copyRelayAddress } from './copyRelayAddress';
export { helpPage, openHelpArticle } from './helpArticle';
export { SuspendAccountModal } from './SuspendAccountModal';
