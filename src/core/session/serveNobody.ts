import { MixPanelTrack } from '@/core/analytics';
import { push } from '@/device/push';

import { attempt } from './attempt';
import { leaveMessenger } from './leaveMessenger';

/** Notices, reports and the support messenger are for nobody until somebody signs in. */
export const serveNobody = () =>
  Promise.all([
    attempt('messenger', leaveMessenger),
    attempt('analytics', () => MixPanelTrack.reset()),
    attempt('push', () => push.logout()),
  ]);
