import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { leaveComplaint } from '@/core/notices';
import { onSystemBack } from '@/device/back';

/** While a screen has something open that isn't an overlay, the system's back closes that instead of the screen. */
export function useSystemBack(isOpen: boolean, close: () => void) {
  const navigation = useNavigation();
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

  useEffect(() => (isOpen ? leaveComplaint : undefined), [isOpen]);

  // An iPhone's swipe takes the whole screen along, and asks nobody before.
  useEffect(() => {
    if (!isOpen) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, isOpen]);
}
