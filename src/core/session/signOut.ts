import { MixPanelTrack } from '@/core/analytics';
import { config } from '@/core/config';
import { getSeller } from '@/core/store';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

import { forgetGoogleAccount } from './googleAccount';
import { leaveMessenger } from './leaveMessenger';
import { leave } from './session';
import { removeToken } from './token';

/** Signs the seller out, whatever fails on the way. */
export const signOut = (pathname: string) =>
  leave({
    event: () => MixPanelTrack.logOut(getSeller()?.seller_id, pathname),
    google: () => forgetGoogleAccount(),
    messenger: leaveMessenger,
    analytics: () => MixPanelTrack.reset(),
    push: () => push.logout(),
    token: () => removeToken(),
    storage: async () => {
      await storage.remove('jobsFilter');
      if (config.TEST_MODE) await storage.remove('accountReviewSubmittedDate');
      await storage.remove(
        'superArtist',
        'subscriptionRole',
        'isResponseRateAlertShown',
        'stripeRestrictPopUpDate',
      );
    },
  });
