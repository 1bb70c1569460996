import { useEffect, useEffectEvent, useRef } from 'react';

import { useStore } from '@/core/store';
import { onComeBack } from '@/device/comeBack';

/** Calls `then` whenever the seller comes back to what they look at: from another app, or from the other tab. */
export function useReturn(then: () => void) {
  const returned = useEffectEvent(then);
  useEffect(() => onComeBack(() => returned()), []);

  const tab = useStore((state) => state.activeOrderConvTab);
  const before = useRef(tab);
  useEffect(() => {
    if (tab !== before.current) returned();
    before.current = tab;
  }, [tab]);
}
