import { onAppState } from './appState';

/**
 * Tells when the seller is back from another app. A look at the phone's notices takes them to none, and what opens
 * while the app comes up is new as it is.
 */
export function onComeBack(listener: () => void) {
  let wasAway = false;
  return onAppState((state) => {
    if (state === 'active' && wasAway) listener();
    wasAway = state !== 'active' && (wasAway || state === 'background');
  });
}
