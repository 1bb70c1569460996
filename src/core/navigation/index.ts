export { back, backToFirst, navigationRef, navigatorIsReady, open, replaceWith, whenReady } from './open';
export { plainRoutes, tabs } from './routes';
export type { RouteName, RouteParams, StackParams, TabName, TabParams } from './routes';
export { useHandedBack } from './useHandedBack';
