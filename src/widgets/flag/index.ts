export { FlagMark } from './FlagMark';
export { FlagModal } from './FlagModal';
export { trackFlag } from './trackFlag';
