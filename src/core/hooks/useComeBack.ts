import { useEffect, useEffectEvent } from 'react';

import { onComeBack } from '@/device/comeBack';

/** Calls `then` whenever the seller comes back to the app. */
export function useComeBack(then: () => unknown) {
  const cameBack = useEffectEvent(then);
  useEffect(() => onComeBack(() => void cameBack()), []);
}
