export { Invoice } from './panel';
export { useFollowingStatus } from './status/useFollowingStatus';
