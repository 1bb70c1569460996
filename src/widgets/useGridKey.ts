import { useEffect, useState } from 'react';

import { onComeBack } from '@/device/comeBack';
import { platform } from '@/device/platform';

/**
 * The key of a grid whose items can be dragged. On Android a grid of react-native-sortables stops answering after an
 * item was added or deleted (its issue 611), and items may lie on each other after a while in the background (592).
 * Both are over in a fresh grid, which has to wait while somebody types or drags in the old one.
 */
export function useGridKey(items: { id: number | string }[], isInUse: boolean) {
  const [returns, setReturns] = useState(0);
  useEffect(() => onComeBack(() => setReturns((before) => before + 1)), []);

  const ids = items.map(({ id }) => String(id)).sort();
  const fresh = `${returns}: ${ids.join()}`;
  const [key, setKey] = useState(fresh);
  if (key !== fresh && !isInUse) setKey(fresh);
  // To draw hundreds of pictures again takes a second: only where it must be.
  return platform === 'android' ? key : undefined;
}
