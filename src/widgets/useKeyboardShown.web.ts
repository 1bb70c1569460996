import { useSyncExternalStore } from 'react';

/** No bar of a browser takes as much of the page as a keyboard does. */
const ENOUGH = 150;

const viewport = window.visualViewport;

const isShown = () => viewport !== null && window.innerHeight - viewport.height * viewport.scale > ENOUGH;

// Worked out only here: a browser lays out the whole page for it, and React asks at every drawing.
let shown = isShown();
viewport?.addEventListener('resize', () => (shown = isShown()));

function subscribe(listener: () => void) {
  viewport?.addEventListener('resize', listener);
  return () => viewport?.removeEventListener('resize', listener);
}

export const useKeyboardShown = () => useSyncExternalStore(subscribe, () => shown);
