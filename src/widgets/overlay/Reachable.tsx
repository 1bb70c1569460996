import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { unreachable } from '../unreachable';

import { focused, focusInside, focusOn } from './focus';

interface Props extends ViewProps {
  /** False while something covers it: then screen readers and keyboards find nothing in it. */
  reachable: boolean;
  /** It comes over what was there before, and the focus comes with it. */
  takesFocus?: boolean;
}

type Focusable = View & { isConnected?: boolean; parentElement?: Focusable | null };

/** A view and all that it stands in. */
function* around(view: View | null) {
  for (let place = view as Focusable | null | undefined; place; place = place.parentElement) yield place;
}

/**
 * Gets the focus back where it was when nothing covers it any more, or to what has taken the place of a control that
 * is gone.
 */
export function Reachable({ reachable, takesFocus = false, ...view }: Props) {
  const own = useRef<View>(null);
  const left = useRef<Focusable[]>([]);

  useLayoutEffect(() => {
    if (!reachable) return;
    const before = left.current.find((place) => place.isConnected);
    if (before) (before === left.current[0] ? focusOn : focusInside)(before);
    else if (takesFocus && own.current) focusOn(own.current);
    return () => {
      left.current = [...around(focused())];
    };
  }, [reachable, takesFocus]);

  return <View ref={own} {...unreachable(!reachable)} {...view} />;
}
