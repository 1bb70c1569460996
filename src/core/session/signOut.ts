import { MixPanelTrack } from '@/core/analytics';
import { config } from '@/core/config';
import { getList } from '@/core/store';
import { googleSignIn } from '@/device/googleSignIn';
import { messenger } from '@/device/messenger';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

import { attempt } from './attempt';
import { showSignedOut } from './session';
import { removeToken } from './token';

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

function withPatience(step: unknown) {
  let timer: ReturnType<typeof setTimeout>;
  const enough = new Promise((done) => (timer = setTimeout(done, PATIENCE)));
  return Promise.race([step, enough]).finally(() => clearTimeout(timer));
}

/** Signs the seller out, whatever fails on the way. */
export async function signOut(pathname: string) {
  for (const [name, step] of Object.entries(steps)) await attempt(name, () => step(pathname));
  showSignedOut();
}
