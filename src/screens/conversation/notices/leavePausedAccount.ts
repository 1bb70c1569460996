import { MixPanelTrack } from '@/core/analytics';
import { forgetGoogleAccount, leave, removeToken } from '@/core/session';
import { getState } from '@/core/store';
import { messenger } from '@/device/messenger';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

/** Signs out, but keeps what the device remembers of the seller: the account may be opened again. */
export const leavePausedAccount = () =>
  leave({
    messenger: () => messenger.logOut(),
    push: () => push.logout(),
    token: () => removeToken(),
    storage: async () => {
      await storage.remove('jobsFilter');
      if (getState().testMode) await storage.remove('accountReviewSubmittedDate');
      await storage.set('isIntercomLoggedIn', 'false');
    },
    google: () => forgetGoogleAccount(),
    analytics: () => MixPanelTrack.reset(),
  });
