import { useEffect, useState } from 'react';

/** A press that takes the focus away has to land before what stands above it closes and moves it. */
const PRESS = 300;

/** Whether a field has the focus, or had it a moment ago. */
export function useLingeringFocus() {
  const [focused, setFocused] = useState(false);
  const [lingers, setLingers] = useState(false);

  useEffect(() => {
    if (focused) return;
    const timer = setTimeout(() => setLingers(false), PRESS);
    return () => clearTimeout(timer);
  }, [focused]);

  return {
    open: lingers,
    events: {
      onFocus() {
        setFocused(true);
        setLingers(true);
      },
      onBlur: () => setFocused(false),
    },
  };
}
