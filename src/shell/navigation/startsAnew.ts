import type {
  NavigationAction,
  Router,
  RouterConfigOptions,
  StackNavigationState,
} from '@react-navigation/native';

import type { StackParams } from '@/core/navigation';

type State = StackNavigationState<StackParams>;

/**
 * One stack takes the place of the other as a session begins or ends, and finds its screens there. Those that both have would
 * stay open, with what they show of the last session.
 */
export const startsAnew = <Action extends NavigationAction>({ getInitialState }: Router<State, Action>) => ({
  getStateForRouteNamesChange: (_: State, screens: RouterConfigOptions) => getInitialState(screens),
});
