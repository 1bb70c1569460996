import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';

import { tabs, type RouteName, type RouteParams, type TabName } from './routes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

let waiting: (() => void)[] = [];

/** The navigator's owner calls this as soon as screens can be opened. */
export function navigatorIsReady() {
  const all = waiting;
  waiting = [];
  all.forEach((go) => go());
}

/** At once, or as soon as the first screen is there. */
export function whenReady(go: () => void) {
  if (navigationRef.isReady()) go();
  else waiting.push(go);
}

const isTab = (route: RouteName): route is TabName => (tabs as readonly string[]).includes(route);

type Arguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/**
 * Opens a screen by its route name, from anywhere. One that is open already is returned to, with the new
 * parameters, instead of being opened a second time.
 */
export function open<Name extends RouteName>(route: Name, ...[params]: Arguments<Name>) {
  whenReady(() => {
    const action = isTab(route)
      ? CommonActions.navigate('TabNavigation', { screen: route, params }, { pop: true })
      : CommonActions.navigate(route, params as object | undefined, { pop: true });
    navigationRef.dispatch(action);
  });
}

/** Takes the place of the screen on top. */
export function replaceWith<Name extends RouteName>(route: Name, ...[params]: Arguments<Name>) {
  whenReady(() => navigationRef.dispatch(StackActions.replace(route, params as object | undefined)));
}

export function back() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Leaves every screen above the first. */
export function backToFirst() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.dispatch(StackActions.popToTop());
}

/** Takes a screen away from below others. Nothing happens to those. */
export function dropScreen(key: string) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const routes = state?.routes.filter((route) => route.key !== key);
  if (!state || !routes || routes.length === state.routes.length) return;
  navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}
