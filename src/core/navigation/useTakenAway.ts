import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/**
 * Tells what closes why: true when something else was opened in its place, as by a tapped message, and false when
 * the seller went back or closed it. Ask when it closes.
 */
export function useTakenAway() {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const shown = useRef(route?.params);
  const removedBy = useRef<string>(undefined);

  useEffect(() => {
    shown.current = route?.params;
  }, [route?.params]);

  useEffect(
    () =>
      navigation?.addListener('beforeRemove', ({ data }) => {
        removedBy.current = data.action.type;
      }),
    [navigation],
  );

  return () => {
    if (removedBy.current) return removedBy.current === 'NAVIGATE';
    // Its screen is still there, but may have turned to another order or job.
    const now = navigation?.getState()?.routes.find(({ key }) => key === route?.key);
    return now !== undefined && now.params !== shown.current;
  };
}
