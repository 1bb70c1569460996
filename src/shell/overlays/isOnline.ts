import type { NetworkState } from '@/device/network';

/** Undefined while the device isn't sure: then whatever was known before still holds. */
export function isOnline({ isConnected, isInternetReachable }: NetworkState) {
  if (isConnected && isInternetReachable) return true;
  if (isConnected === false && isInternetReachable === false) return false;
  return undefined;
}
