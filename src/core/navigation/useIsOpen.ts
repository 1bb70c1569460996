import { useEffect, useRef } from 'react';

/** Gives what tells whether a form is still open, for what comes of something that it began. */
export function useIsOpen() {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}
