import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `then` when a value becomes true, not when it begins so. */
export function useOnTrue(value: boolean, then: () => void) {
  const before = useRef(value);
  const turned = useEffectEvent(then);
  useEffect(() => {
    if (value && !before.current) turned();
    before.current = value;
  }, [value]);
}
