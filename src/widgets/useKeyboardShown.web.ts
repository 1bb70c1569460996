import { useSyncExternalStore } from 'react';

/** No bar of a browser takes as much of the page as a keyboard does. */
const ENOUGH = 150;

const viewport = window.visualViewport;

function subscribe(listener: () => void) {
  viewport?.addEventListener('resize', listener);
  return () => viewport?.removeEventListener('resize', listener);
}

const isShown = () => viewport !== null && window.innerHeight - viewport.height * viewport.scale > ENOUGH;

export const useKeyboardShown = () => useSyncExternalStore(subscribe, isShown);
