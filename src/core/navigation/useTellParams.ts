import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/**
 * Adds what a screen has learned to its parameters, where the header reads it. A tapped message may have put another
 * order or job in place of this one, which isn't drawn yet: the parameter of that name tells them apart.
 */
export function useTellParams<Params extends object>(id: keyof Params & string) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key, params } = useRoute();
  const idIn = (its: object | undefined) => String((its as Partial<Params> | undefined)?.[id]);

  return (learned: Partial<Params>) => {
    const now = navigation.getState()?.routes.find((route) => route.key === key);
    if (now && idIn(now.params) === idIn(params)) navigation.setParams(learned);
  };
}
