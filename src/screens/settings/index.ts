export { More } from './More';
export { LogOutModal } from './More/LogOutModal';
