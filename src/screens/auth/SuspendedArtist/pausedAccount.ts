import { MixPanelTrack } from '@/core/analytics';
import { ShowMessage } from '@/core/notices';
import { attempt } from '@/core/session';
import { actions } from '@/core/store';
import { messenger } from '@/device/messenger';
import { storage } from '@/device/storage';

import { showOnly } from '../showOnly';
import { fullName, type accountOf } from '../signIn/reply';

async function readAccount(): Promise<ReturnType<typeof accountOf> | undefined> {
  try {
    return JSON.parse((await storage.get('suspendedDetails')) || 'null') ?? undefined;
  } catch (error) {
    ShowMessage.consoleError(error);
    return undefined;
  }
}

/** Lets the support team see who writes to them. */
export async function bootIntercom() {
  const account = await readAccount();
  // All sellers without an id would share one conversation.
  if (!account?.seller_id) return;
  await attempt('messenger of the paused account', async () => {
    // When the server ended the last session, the messenger was left with its seller.
    if ((await storage.get('isIntercomLoggedIn')) === 'true') await messenger.logOut();
    await storage.set('isIntercomLoggedIn', 'false');
    await messenger.logIn({ email: String(account.email), userId: String(account.seller_id) });
  });
  MixPanelTrack.suspendedArtist(account.seller_id, fullName(account), account.email);
}

/** Ends on the welcome pages, whatever fails on the way. */
export async function logout() {
  await attempt('messenger of the paused account', () => messenger.logOut());
  await storage.set('isIntercomLoggedIn', 'false');
  await storage.remove('jobsFilter', 'isSuspendedArtist');
  const account = await readAccount();
  if (account) MixPanelTrack.logOut(account.seller_id, '/suspended-artist');
  await storage.remove('suspendedDetails');
  actions.doSuspendArtist(false);
  showOnly('Welcome');
}
