import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { unreachable } from '../unreachable';

import { focused, focusOn } from './focus';

interface Props extends ViewProps {
  /** False while something covers it: then screen readers and keyboards find nothing in it. */
  reachable: boolean;
  /** It comes over what was there before, and the focus comes with it. */
  takesFocus?: boolean;
}

/** Gets the focus back where it was when nothing covers it any more. */
export function Reachable({ reachable, takesFocus = false, ...view }: Props) {
  const own = useRef<View>(null);
  const left = useRef<View>(null);

  useLayoutEffect(() => {
    if (!reachable) return;
    const before = left.current as (View & { isConnected?: boolean }) | null;
    if (before?.isConnected) focusOn(before);
    else if (takesFocus && own.current) focusOn(own.current);
    return () => {
      left.current = focused();
    };
  }, [reachable, takesFocus]);

  return <View ref={own} {...unreachable(!reachable)} {...view} />;
}
