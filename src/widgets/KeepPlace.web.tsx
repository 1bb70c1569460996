import { useIsFocused } from '@react-navigation/native';
import { Activity, useDeferredValue, useState, type PropsWithChildren } from 'react';

/**
 * Browsers give nothing on a hidden screen a size. A list that measured itself there would forget how far it
 * was scrolled, so it sleeps until its screen is back. It can't lose rows in its sleep: it would still look for
 * them and end the app. So it learns what has changed once it is awake.
 */
export function KeepPlace({ children }: PropsWithChildren) {
  const focused = useIsFocused();
  const isAwake = useDeferredValue(focused) && focused;
  const [shown, show] = useState(children);
  if (isAwake && shown !== children) show(children);
  return <Activity mode={focused ? 'visible' : 'hidden'}>{shown}</Activity>;
}
