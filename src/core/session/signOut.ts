import { MixPanelTrack } from '@/core/analytics';
import { config } from '@/core/config';
import { getList } from '@/core/store';
import { messenger } from '@/device/messenger';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

import { attempt } from './attempt';
import { forgetGoogleAccount } from './googleAccount';
import { showSignedOut } from './session';
import { removeToken } from './token';

const steps: Record<string, (pathname: string) => unknown> = {
  event: (pathname) => MixPanelTrack.logOut(getList().sellerDetails[0]?.seller_id, pathname),
  google: () => forgetGoogleAccount(),
  messenger: () => messenger.logOut(),
  analytics: () => MixPanelTrack.reset(),
  push: () => push.logout(),
  token: () => removeToken(),
  storage: async () => {
    await storage.remove('jobsFilter');
    if (config.TEST_MODE) await storage.remove('accountReviewSubmittedDate');
    await storage.set('isIntercomLoggedIn', 'false');
    await storage.remove(
      'superArtist',
      'subscriptionRole',
      'isResponseRateAlertShown',
      'stripeRestrictPopUpDate',
    );
  },
};

/** Signs the seller out, whatever fails on the way. */
export async function signOut(pathname: string) {
  for (const [name, step] of Object.entries(steps)) await attempt(name, () => step(pathname));
  showSignedOut();
}
