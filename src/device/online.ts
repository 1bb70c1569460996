import { watchNetwork, type NetworkState } from '@/device/network';

/** Undefined while the device isn't sure: then whatever was known before still holds. */
export function isOnline({ isConnected, isInternetReachable }: NetworkState) {
  if (isConnected && isInternetReachable) return true;
  if (isConnected === false && isInternetReachable === false) return false;
  return undefined;
}

/** Tells when the connection is back. */
export function onReconnect(listener: () => void) {
  let wasAway = false;
  return watchNetwork((state) => {
    const online = Boolean(isOnline(state));
    if (online && wasAway) listener();
    wasAway = !online;
  });
}
