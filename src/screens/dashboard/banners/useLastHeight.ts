import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useRemembered } from '@/core/hooks';

/**
 * The banners are seen together, once the reasons for all of them are known. Until then they take as much room as
 * they did last time, so that nothing below them moves at each start.
 */
export function useLastHeight(isKnown: boolean) {
  const [last, remember] = useRemembered('bannersHeight');
  const [height, setHeight] = useState<number>();
  // What failed is asked for anew at a later visit, and takes nothing away meanwhile.
  const [areSeen, show] = useState(isKnown);
  if (isKnown && !areSeen) show(true);

  const keep = useEffectEvent(() => {
    if (areSeen && height !== undefined && String(height) !== last) void remember(String(height));
  });
  useEffect(() => keep(), [areSeen, height]);

  return {
    areSeen,
    /** Nothing until the device has told. */
    least: areSeen ? 0 : last === undefined ? undefined : Number(last),
    measure: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
}
