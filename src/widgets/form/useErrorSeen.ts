import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { TextInput, type View } from 'react-native';

import { sayOnIPhone } from '@/device/screenReader';

import { useScrollTo } from '../useScrollTo';

/** Counts how often the seller has tried to send the form around the field. */
export const TriesContext = createContext(0);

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

  const tries = useContext(TriesContext);

  const show = useEffectEvent(() => {
    // Nothing moves while somebody types.
    if (error && !isTyping()) asFirst(() => scrollTo(field.current));
  });
  // Whoever tries again may have scrolled away from an error that stands there since the last time.
  // What is missing in a form that has just been opened can wait: it is read from its top.
  const isOpening = useRef(true);
  useEffect(() => {
    if (!isOpening.current || tries) show();
    isOpening.current = false;
  }, [error, tries]);

  useEffect(() => {
    if (error) sayOnIPhone(error);
  }, [error]);

  return field;
}
