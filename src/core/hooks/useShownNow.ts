import { useLayoutEffect } from 'react';

const shown = new Map<string, unknown>();

/**
 * Gives what reaches a thing where it is shown now, if it is. What ends after its screen was left and opened anew
 * would otherwise change nothing that the seller sees, and they would do it again.
 */
export function useShownNow<Its>(what: string, its: Its) {
  useLayoutEffect(() => {
    shown.set(what, its);
    return () => {
      if (shown.get(what) === its) shown.delete(what);
    };
  }, [what, its]);
  return () => shown.get(what) as Its | undefined;
}
