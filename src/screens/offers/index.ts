export { Invoice } from './panel';
export { useFollowingStatus } from './status/useFollowingStatus';
export { useSavedFirst } from './useSavedFirst';
