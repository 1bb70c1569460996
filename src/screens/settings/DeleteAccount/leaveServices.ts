import { attempt, forgetGoogleAccount } from '@/core/session';
import { messenger } from '@/device/messenger';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

/** Nobody writes to this device about the account any more, even if the seller never signs out of the app. */
export const leaveServices = () =>
  Promise.all([
    attempt('messenger', () => messenger.logOut()),
    attempt('push', () => push.logout()),
    attempt('google', () => forgetGoogleAccount()),
    attempt('storage', async () => {
      await storage.set('isIntercomLoggedIn', 'false');
      await storage.remove('jobsFilter');
    }),
  ]);
