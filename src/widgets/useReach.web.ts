import type { Insets, PressableProps } from 'react-native';

type OnLayout = PressableProps['onLayout'];

/** Browsers know no reach beyond what is drawn, and measuring there is costly. */
export const useReach = (onLayout?: OnLayout): [Insets | undefined, OnLayout] => [undefined, onLayout];
