import NetInfo from '@react-native-community/netinfo';

import type { NetworkState } from './network.types';

export type { NetworkState };

/** The listener gets the current state right after subscribing, then every change. */
export const watchNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ isConnected, isInternetReachable }),
  );
