import { MixPanelTrack } from '@/core/analytics';
import { forgetGoogleAccount, leave, leaveMessenger, removeToken } from '@/core/session';
import { getState } from '@/core/store';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

/** Signs out, but keeps what the device remembers of the seller: the account may be opened again. */
export const leavePausedAccount = () =>
  leave({
    messenger: leaveMessenger,
    push: () => push.logout(),
    token: () => removeToken(),
    storage: async () => {
      await storage.remove('jobsFilter');
      if (getState().testMode) await storage.remove('accountReviewSubmittedDate');
    },
    google: () => forgetGoogleAccount(),
    analytics: () => MixPanelTrack.reset(),
  });
