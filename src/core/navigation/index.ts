export { afterCall, useOnCall } from './onCall';
export {
  back,
  backToFirst,
  dropScreen,
  navigationRef,
  navigatorIsReady,
  open,
  replaceWith,
  whenReady,
} from './open';
export { tabs } from './routes';
export type {
  FormRoute,
  PlainRoute,
  RouteName,
  RouteParams,
  StackParams,
  TabName,
  TabParams,
} from './routes';
export { useHandedBack } from './useHandedBack';
export { useIsHere } from './useIsHere';
export { useIsOpen } from './useIsOpen';
export { useLeave } from './useLeave';
export { useSystemBack } from './useSystemBack';
export { useTellParams } from './useTellParams';
