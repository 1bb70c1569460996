import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Uses a result that another screen handed back as a route parameter: once, when this screen is in view. */
export function useHandedBack<Value>(parameter: string, use: (value: Value) => void) {
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  const value = (useRoute().params as Record<string, Value> | undefined)?.[parameter];
  const focused = useIsFocused();

  const take = useEffectEvent((given: Value) => {
    navigation.setParams({ [parameter]: undefined });
    use(given);
  });

  useEffect(() => {
    if (focused && value !== undefined) take(value);
  }, [focused, value]);
}
