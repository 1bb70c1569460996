/*
 * Hands leave the steps of signing out, which run one at a time in the order written here.
 */
import { MixPanelTrack } from '@/core/analytics';
import { config } from '@/core/config';
import { getSeller } from '@/core/store';
import { storage } from '@/device/storage';

import { serveNobody } from './serveNobody';
import { leave } from './session';
import { removeToken } from './token';

/** Signs the seller out, whatever fails on the way. */
export const signOut = (pathname: string) =>
  leave({
    // Comes before services, which resets analytics, and while the store still holds the seller
    // whose id it sends.
    event: () => MixPanelTrack.logOut(getSeller()?.seller_id, pathname),
    services: serveNobody,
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
