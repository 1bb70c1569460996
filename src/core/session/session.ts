import { actions, getState, RESET, store } from '@/core/store';
import { storage } from '@/device/storage';

import { attempt } from './attempt';
import { serialQueue } from './serialQueue';
import { serveNobody } from './serveNobody';
import { readToken, removeTokenIf, writeToken } from './token';

interface Account {
  seller_id?: number | string | null;
  [field: string]: unknown;
}

/** Who signed in last on this device; empty when it can't be read. */
export async function lastAccount(): Promise<Account> {
  try {
    return JSON.parse((await storage.get('user')) ?? '{}');
  } catch {
    return {};
  }
}

let number = 1;

/** Changes with every sign-in and sign-out: a reply asked for under another number is too late. */
export const sessionNumber = () => number;

export const isSignedIn = () => getState().loggedIn;

/** A sign-in waits for a sign-out that is still under way, which would end it otherwise. */
const inTurn = serialQueue();

/** What the device keeps of one seller and must not show to the next. */
export const SELLER_KEYS = [
  'user',
  'sellerDetails',
  'superArtist',
  'subscriptionRole',
  'jobsFilter',
  'subscriptionDetails',
  'isResponseRateAlertShown',
  'bannersHeight',
  'stripeRestrictPopUpDate',
  'hideUkStripeReset',
  'isAccountReviewSubmitted',
  'accountReviewSubmittedDate',
] as const;

/**
 * Whoever takes the phone over finds outside services that know nobody: before the first of them hears of the next
 * seller. Gives whether all that the app and the device still hold is that seller's own.
 */
export async function handOver({ seller_id: id }: Account) {
  const { sellerDetails, suspendedArtist } = getState();
  const held = [await lastAccount(), ...sellerDetails].map(({ seller_id }) => seller_id);
  const isReturning = Boolean(id) && held.every((known) => String(known) === String(id));
  // Services may serve a paused account, too. What a new installation has done belongs to whoever signs in first.
  if (suspendedArtist || (!isReturning && held.some(Boolean))) await serveNobody();
  return isReturning;
}

/** Keeps an accepted sign-in. The signed-in screens appear only with `actions.doLogIn(true)`. */
export const keepSignIn = (token: string, account: Account) =>
  inTurn(async () => {
    const returning = await handOver(account);
    if (!returning) await storage.remove(...SELLER_KEYS);
    // Whoever began to register here may be somebody else.
    await storage.remove('isSuspendedArtist', 'suspendedDetails', 'kept/nobody/registration');
    await storage.set('user', JSON.stringify(account));
    const { sellerDetails } = getState();
    number += 1;
    // Dialogs that were open when the last session ended would open again.
    store.dispatch({ type: RESET });
    if (returning) actions.doSeller(sellerDetails);
    await writeToken(token);
  });

/**
 * What a request carries. A phone that is locked for a moment can't read the token, and signs nobody out for that. Whoever
 * isn't signed in needs none to get a new one, even if an old one can never be read again.
 */
export const tokenToSend = () =>
  readToken().catch((error) => {
    if (isSignedIn()) throw error;
    return null;
  });

/** The server no longer accepts a token. Only the session that sent it ends. */
export async function endSessionOf(token: string | null) {
  if (!token && !isSignedIn()) return;
  // While nobody can tell whose token is stored, the next request asks the server again.
  if (!(await removeTokenIf(token).catch(() => false))) return;
  number += 1;
  actions.doLogIn(false);
}

/** The last step of every sign-out that the seller asked for. */
export function showSignedOut() {
  // Where the server was quicker, somebody may be signing in already, and waits for the answer.
  if (isSignedIn()) number += 1;
  actions.doLogIn(false);
  actions.doSeller([]);
  void storage.remove('sellerDetails');
}

/** The id is enough to know whose drafts stay here. A name or an address would stay for anybody to read. */
async function shortenAccount() {
  const { seller_id } = await lastAccount();
  await storage.set('user', JSON.stringify({ seller_id }));
}

/** Takes every step of signing out, whatever becomes of the others, and ends signed out. */
export const leave = (steps: Record<string, () => unknown>) =>
  inTurn(async () => {
    for (const [name, step] of Object.entries(steps)) await attempt(name, step);
    await attempt('account', shortenAccount);
    showSignedOut();
  });
