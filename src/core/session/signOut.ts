import { MixPanelTrack } from '@/core/analytics';
import { config } from '@/core/config';
import { ShowMessage } from '@/core/notices';
import { getList } from '@/core/store';
import { googleSignIn } from '@/device/googleSignIn';
import { messenger } from '@/device/messenger';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

import { showSignedOut } from './session';
import { removeToken } from './token';

/** An outside service that doesn't answer must not keep the seller signed in. */
const PATIENCE = 5000;

const steps: Record<string, (pathname: string) => unknown> = {
  event: (pathname) => MixPanelTrack.logOut(getList().sellerDetails[0]?.seller_id, pathname),
  google: async () => {
    if (!(await googleSignIn.isSignedIn())) return;
    await googleSignIn.signOut();
  },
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
  for (const [name, step] of Object.entries(steps)) {
    try {
      await Promise.race([step(pathname), new Promise((done) => setTimeout(done, PATIENCE))]);
    } catch (error) {
      ShowMessage.consoleError(`Sign-out step "${name}" failed: ${String(error)}`);
    }
  }
  showSignedOut();
}
