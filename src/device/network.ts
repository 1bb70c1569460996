import NetInfo from '@react-native-community/netinfo';

/** Null while the device can't tell yet. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

/** The listener gets the current state right after subscribing, then every change. */
export const watchNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ isConnected, isInternetReachable }),
  );
