import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useRemembered } from '@/core/hooks';

/**
 * Until the reasons for all banners are known they take as much room as they did last time, so that nothing below them
 * moves at each start. Where they had none they come together, and move it only once.
 */
export function useLastHeight(isKnown: boolean) {
  const [last, remember] = useRemembered('bannersHeight');
  const [height, setHeight] = useState<number>();
  // What failed is asked for anew at a later visit, and takes nothing away meanwhile.
  const [areKnown, know] = useState(isKnown);
  if (isKnown && !areKnown) know(true);

  const keep = useEffectEvent(() => {
    if (areKnown && height !== undefined && String(height) !== last) void remember(String(height));
  });
  useEffect(() => keep(), [areKnown, height]);

  /** Nothing until the device has told. */
  const least = areKnown ? 0 : last === undefined ? undefined : Number(last);
  return {
    least,
    areSeen: areKnown || Boolean(least),
    measure: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
}
