import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useRemembered } from '@/core/hooks';

/**
 * The banners come one by one, as their reasons are learned. Until then they take as much room as they did last time,
 * so that nothing below them moves at each start.
 */
export function useLastHeight(isKnown: boolean) {
  const [last, remember] = useRemembered('bannersHeight');
  const [height, setHeight] = useState<number>();

  const keep = useEffectEvent(() => {
    if (isKnown && height !== undefined && String(height) !== last) void remember(String(height));
  });
  useEffect(() => keep(), [isKnown, height]);

  return {
    /** Nobody knows yet how much room they take. */
    isUnknown: last === undefined || (last === null && !isKnown),
    least: isKnown ? 0 : Number(last),
    measure: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
}
