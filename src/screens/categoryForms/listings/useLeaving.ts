import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `then` whenever a field is left. Leaving the screen leaves the field, too. */
export function useLeaving(then: () => void) {
  const isInside = useRef(false);

  function leave() {
    if (!isInside.current) return;
    isInside.current = false;
    then();
  }

  const close = useEffectEvent(leave);
  useEffect(() => () => close(), []);

  return { onFocus: () => void (isInside.current = true), onBlur: leave };
}
