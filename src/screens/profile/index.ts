export { AccountDetails } from './AccountDetails';
export { Profile } from './Profile';
