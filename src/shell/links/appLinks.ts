import type { LinkingOptions, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';

import { tabs } from '@/core/navigation';
import type { JobDetailsParams } from '@/core/records';

import { paths } from './appPaths';

const pathOf = new Map(Object.entries(paths).map(([path, route]) => [route as string, path]));
const isTab = (route: string) => (tabs as readonly string[]).includes(route);

type State = PartialState<NavigationState>;

const tabState = (route: string): State['routes'][number] => ({
  name: 'TabNavigation',
  state: { routes: [{ name: route }] },
});

/** The screens that a path opens, the tabs always below. Nothing of a link but a job's id reaches a screen. */
export function stateOf(path: string): State | undefined {
  const [name = '', id = ''] = path
    .replace(/[?#].*$/s, '')
    .split('/')
    .filter(Boolean);
  const route = Object.hasOwn(paths, name) ? paths[name] : undefined;
  if (!route) return undefined;
  if (isTab(route)) return { routes: [tabState(route)] };
  if (route === 'JobDetails') {
    if (!/^\d+$/.test(id)) return undefined;
    return { routes: [{ name: 'TabNavigation' }, { name: route, params: { jobId: id } }] };
  }
  return { routes: [{ name: 'TabNavigation' }, { name: route }] };
}

/** The path of the topmost screen that has one. */
export function pathOfState(state: State | NavigationState): string {
  const route = state.routes[state.index ?? state.routes.length - 1];
  if (route.state) return pathOfState(route.state as State);
  const path = pathOf.get(route.name);
  if (route.name === 'JobDetails') {
    const { jobId, details } = (route.params ?? {}) as JobDetailsParams;
    const id = jobId ?? details?.id;
    return id ? `/job-details/${encodeURIComponent(String(id))}` : '/';
  }
  return path ? `/${path}` : '/';
}

const SCHEME = 'quellary://';

/** What one of the app's own links opens while the app runs. */
export function appLinkTarget(link: string) {
  if (!link.startsWith(SCHEME)) return undefined;
  const route = stateOf(link.slice(SCHEME.length))?.routes.at(-1);
  return route?.state?.routes[0] ?? route;
}

export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [SCHEME],
  // Links that arrive later are opened like everything else, so that no screen stands twice.
  subscribe: () => () => {},
  getStateFromPath: (path) => stateOf(path),
  getPathFromState: (state) => pathOfState(state),
};
