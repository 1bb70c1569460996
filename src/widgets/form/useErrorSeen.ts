import { useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, TextInput, type View } from 'react-native';

import { platform } from '@/device/platform';

import { useScrollTo } from '../useScrollTo';

let isTaken = false;

/** Of several errors that appear together the topmost is brought into view. */
function asFirst(show: () => void) {
  if (isTaken) return;
  isTaken = true;
  queueMicrotask(() => (isTaken = false));
  show();
}

/** The browser's toolkit knows only the older of the two names, at which phones complain. */
function isTyping() {
  const { State } = TextInput;
  return Boolean(State.currentlyFocusedInput ? State.currentlyFocusedInput() : State.currentlyFocusedField());
}

/** Gives the ref of the field: an error that appears there is brought into view and said aloud. */
export function useErrorSeen(error: string | undefined) {
  const field = useRef<View>(null);
  const scrollTo = useScrollTo();

  const appeared = useEffectEvent((text: string) => {
    // Elsewhere the live region around the error says it.
    if (platform === 'ios') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    // Nothing moves while somebody types.
    if (!isTyping()) asFirst(() => scrollTo(field.current));
  });
  useEffect(() => {
    if (error) appeared(error);
  }, [error]);

  return field;
}
