/*
 * Tells the browser's online state, which stands for both fields, at first and at each change.
 */
import type { NetworkState } from './network';

export function watchNetwork(listener: (state: NetworkState) => void): () => void {
  const tell = () => listener({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine });
  // Deferred, so the caller already holds the function that unsubscribes.
  const first = setTimeout(tell, 0);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    clearTimeout(first);
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
