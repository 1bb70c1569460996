export { attempt } from './attempt';
export { inSession } from './inSession';
export { perSession } from './perSession';
export { configureGoogle, forgetGoogleAccount } from './googleAccount';
export { leaveMessenger } from './leaveMessenger';
export { serveNobody } from './serveNobody';
export {
  endSessionOf,
  handOver,
  isSignedIn,
  keepSignIn,
  lastAccount,
  leave,
  SELLER_KEYS,
  sessionNumber,
  showSignedOut,
} from './session';
export { signOut } from './signOut';
export { readToken, removeToken } from './token';
export { serialQueue } from './serialQueue';
