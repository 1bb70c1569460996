import { useEffect, useEffectEvent, useRef } from 'react';

import { useComeBack } from '@/core/hooks';
import { useStore } from '@/core/store';

/** Calls `then` whenever the seller comes back to what they look at: from another app, or from the other tab. */
export function useReturn(then: () => void) {
  useComeBack(then);

  const returned = useEffectEvent(then);
  const tab = useStore((state) => state.activeOrderConvTab);
  const before = useRef(tab);
  useEffect(() => {
    if (tab !== before.current) returned();
    before.current = tab;
  }, [tab]);
}
