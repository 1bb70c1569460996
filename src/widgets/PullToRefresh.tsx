/** For the `refreshControl` of lists and scrolling pages. */
export { RefreshControl as PullToRefresh } from 'react-native';
