import { useEffect } from 'react';
import { useSharedValue, withDelay, withRepeat, withTiming, type SharedValue } from 'react-native-reanimated';

/** How far two discs that spread behind something active have grown, from 0 to 1. */
export type Pulse = SharedValue<number>[];

const forever = (duration: number) => withRepeat(withTiming(1, { duration }), -1);

/** One beat for all that is to pulse together. */
export function usePulse(): Pulse {
  const outer = useSharedValue(0);
  const inner = useSharedValue(0);
  useEffect(() => {
    outer.set(forever(2000));
    inner.set(withDelay(1000, forever(1000)));
  }, [outer, inner]);
  return [outer, inner];
}
