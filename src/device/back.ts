import { BackHandler } from 'react-native';

/** The system's back key or gesture. The listener says whether it has dealt with it. */
export function onSystemBack(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
