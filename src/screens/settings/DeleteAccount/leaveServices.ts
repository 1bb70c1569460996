import { forgetSeller } from '@/core/kept';
import { attempt, forgetGoogleAccount, leaveMessenger } from '@/core/session';
import { push } from '@/device/push';

/** The device and its services know nothing of the account any more, even if the seller never signs out of the app. */
export const leaveServices = () =>
  Promise.all([
    attempt('messenger', leaveMessenger),
    attempt('push', () => push.logout()),
    attempt('google', () => forgetGoogleAccount()),
    attempt('storage', forgetSeller),
  ]);
