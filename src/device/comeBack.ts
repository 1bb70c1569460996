import { onAppState } from './appState';

/** Tells when the seller is back from another app. What opens while the app comes up is new as it is. */
export function onComeBack(listener: () => void) {
  let wasAway = false;
  return onAppState((state) => {
    if (state === 'active' && wasAway) listener();
    wasAway = state !== 'active';
  });
}
