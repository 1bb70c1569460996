import { attempt, forgetGoogleAccount, leaveMessenger } from '@/core/session';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

/** Nobody writes to this device about the account any more, even if the seller never signs out of the app. */
export const leaveServices = () =>
  Promise.all([
    attempt('messenger', leaveMessenger),
    attempt('push', () => push.logout()),
    attempt('google', () => forgetGoogleAccount()),
    attempt('storage', () => storage.remove('jobsFilter')),
  ]);
