import { MixPanelTrack } from '@/core/analytics';
import { push } from '@/device/push';

import { attempt } from './attempt';
import { forgetGoogleAccount } from './googleAccount';
import { leaveMessenger } from './leaveMessenger';

/** Notices, reports and the support messenger are for nobody until somebody signs in, and Google names nobody. */
export const serveNobody = () =>
  Promise.all([
    attempt('messenger', leaveMessenger),
    attempt('analytics', () => MixPanelTrack.reset()),
    attempt('push', () => push.logout()),
    attempt('google', forgetGoogleAccount),
  ]);
