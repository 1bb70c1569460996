export { ChangePassword } from './ChangePassword';
export { FAQ } from './help/FAQ';
export { FollowUs } from './help/FollowUs';
export { HowItWorks } from './help/HowItWorks';
export { More } from './More';
export { LogOutModal } from './More/LogOutModal';
export { Settings } from './Settings';
