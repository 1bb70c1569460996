import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onSystemBack } from '@/device/back';

/** While a screen has something open that isn't an overlay, the system's back closes that instead of the screen. */
export function useSystemBack(isOpen: boolean, close: () => void) {
  const isFocused = useIsFocused();
  const goBack = useEffectEvent(close);
  const listens = isOpen && isFocused;

  useEffect(() => {
    if (!listens) return;
    return onSystemBack(() => {
      goBack();
      return true;
    });
  }, [listens]);
}
