import { MixPanelTrack } from '@/core/analytics';
import { COMMON_FAILURE } from '@/core/api';
import { openSupport } from '@/core/helpers';
import { ShowMessage } from '@/core/notices';
import { attempt, leave, leaveMessenger, serveNobody } from '@/core/session';
import { actions } from '@/core/store';
import { messenger } from '@/device/messenger';
import { storage } from '@/device/storage';

import { showOnly } from '../showOnly';
import { fullName, type accountOf } from '../signIn/reply';

type Account = ReturnType<typeof accountOf>;

async function readAccount(): Promise<Account | undefined> {
  try {
    return JSON.parse((await storage.get('suspendedDetails')) || 'null') ?? undefined;
  } catch (error) {
    ShowMessage.consoleError(error);
    return undefined;
  }
}

/** Whether the support team sees who writes to them. */
let isIntroduced = false;

async function introduce({ seller_id, email }: Account) {
  isIntroduced = false;
  await attempt('messenger of the paused account', async () => {
    // When the server ended the last session, the messenger was left with its seller.
    await leaveMessenger();
    await messenger.logIn({ email: email ?? '', userId: String(seller_id) });
    isIntroduced = true;
  });
}

export async function bootIntercom() {
  const account = await readAccount();
  // All sellers without an id would share one conversation.
  if (!account?.seller_id) return;
  await introduce(account);
  MixPanelTrack.suspendedArtist(account.seller_id, fullName(account), account.email);
}

/** The only way on for a paused seller. If the line was down when the screen opened, the messenger knows nobody. */
export async function contactSupport() {
  const account = await readAccount();
  if (account?.seller_id && !isIntroduced) {
    await introduce(account);
    // For somebody it doesn't know the messenger stays closed, without a word.
    if (!isIntroduced) return ShowMessage.message(COMMON_FAILURE);
  }
  openSupport();
}

/** Ends on the welcome pages, whatever fails on the way. */
export async function logout() {
  await leave({
    async event() {
      const account = await readAccount();
      if (account) MixPanelTrack.logOut(account.seller_id, '/suspended-artist');
    },
    services: serveNobody,
    storage: () => storage.remove('jobsFilter', 'isSuspendedArtist', 'suspendedDetails'),
  });
  actions.doSuspendArtist(false);
  showOnly('Welcome');
}
