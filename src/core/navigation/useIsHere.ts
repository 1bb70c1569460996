import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

import { useIsOpen } from './useIsOpen';

/** Gives what tells whether the seller still has a form before them: a tapped message may have opened something else. */
export function useIsHere() {
  const navigation = useContext(NavigationContext);
  const isOpen = useIsOpen();
  return () => isOpen() && (navigation?.isFocused() ?? true);
}
