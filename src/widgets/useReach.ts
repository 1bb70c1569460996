import { useState } from 'react';
import type { Insets, PressableProps } from 'react-native';

const FINGER = 44;

/** How far beyond its edges a control of this size has to answer. */
export function reachOf(width: number, height: number): Insets | undefined {
  const [x, y] = [width, height].map((side) => Math.max(0, Math.ceil((FINGER - side) / 2)));
  return x || y ? { left: x, right: x, top: y, bottom: y } : undefined;
}

const isSame = (one?: Insets, other?: Insets) => one?.left === other?.left && one?.top === other?.top;

type OnLayout = PressableProps['onLayout'];

/** Gives a control's reach, and what learns it from the control's layout. */
export function useReach(onLayout?: OnLayout): [Insets | undefined, OnLayout] {
  const [reach, setReach] = useState<Insets>();
  return [
    reach,
    (event) => {
      const { width, height } = event.nativeEvent.layout;
      const next = reachOf(width, height);
      setReach((last) => (isSame(last, next) ? last : next));
      onLayout?.(event);
    },
  ];
}
