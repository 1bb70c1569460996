import { actions, getList, RESET, store } from '@/core/store';
import { messenger } from '@/device/messenger';
import { storage } from '@/device/storage';

import { attempt } from './attempt';
import { removeTokenIf, writeToken } from './token';

interface Account {
  seller_id?: number | string;
  [field: string]: unknown;
}

let number = 1;

/** Changes with every sign-in and sign-out: a reply asked for under another number is too late. */
export const sessionNumber = () => number;

export const isSignedIn = () => getList().loggedIn;

/** What the device keeps of one seller and must not show to the next. */
const SELLER_KEYS = ['sellerDetails', 'superArtist', 'subscriptionRole', 'jobsFilter', 'subscriptionDetails'];

async function forgetOtherSeller(account: Account) {
  const remembered = await storage.get('user');
  if (remembered && sellerIdOf(remembered) === String(account.seller_id)) return;
  store.dispatch({ type: RESET });
  await storage.remove(...SELLER_KEYS);
  await storage.set('isIntercomLoggedIn', 'false');
  await logOutOfMessenger();
}

const logOutOfMessenger = () => attempt('messenger', () => messenger.logOut());

function sellerIdOf(user: string) {
  try {
    return String((JSON.parse(user) as Account).seller_id);
  } catch {
    return undefined;
  }
}

/** Keeps an accepted sign-in. The signed-in screens appear only with `actions.doLogIn(true)`. */
export async function keepSignIn(token: string, account: Account) {
  await forgetOtherSeller(account);
  number += 1;
  await writeToken(token);
  await storage.set('user', JSON.stringify(account));
  await storage.remove('isSuspendedArtist', 'suspendedDetails');
  if (!getList().suspendedArtist) return;
  // The messenger still serves the paused account.
  await logOutOfMessenger();
  actions.doSuspendArtist(false);
}

/** The server no longer accepts a token. Only the session that sent it ends. */
export async function endSessionOf(token: string | null) {
  try {
    if (!(await removeTokenIf(token))) return;
  } catch {
    // A token that can't be removed is refused again at the next start.
  }
  number += 1;
  actions.doLogIn(false);
}

/** The last step of every sign-out that the seller asked for. */
export function showSignedOut() {
  number += 1;
  actions.doLogIn(false);
  actions.doSeller([]);
}
