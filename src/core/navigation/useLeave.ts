import { useNavigation } from '@react-navigation/native';

import { back } from './open';

/** Gives what goes back once something is done, unless the seller has left the screen meanwhile. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) back();
  };
}
