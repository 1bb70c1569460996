import { config } from '@/core/config';
import { readJson, sellerDetails } from '@/core/records';
import { attempt, readToken, removeToken } from '@/core/session';
import { sleep } from '@/core/sleep';
import { actions, getState } from '@/core/store';
import { currentAppState, onAppState } from '@/device/appState';
import { crashReporter } from '@/device/crashReporter';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

import { checkAppVersion } from './appVersion';

/** Before anything is drawn, so that a crash at start is reported too. */
export function watchForCrashes() {
  if (!config.TEST_MODE) crashReporter.start(config.sentry_dsn);
}

const whenActive = () =>
  new Promise<void>((go) => {
    if (currentAppState() === 'active') return go();
    const stop = onAppState((state) => {
      if (state !== 'active') return;
      stop();
      go();
    });
  });

const TRIES = 5;
const PAUSE = 500;

/**
 * A phone that hasn't been unlocked since it was switched on keeps the token closed, and a push message may
 * start the app even then: a token that can't be read isn't taken for none.
 */
async function storedToken() {
  for (let left = TRIES; left > 0; left -= 1) {
    try {
      return await readToken();
    } catch {
      await whenActive();
      await sleep(PAUSE);
    }
  }
  return null;
}

/** Decides which screens the app opens with. The loader waits for this and for nothing else. */
export async function restoreSignIn() {
  // An iPhone keeps the token when the app is removed, and whoever installs it anew may be somebody else.
  if (await storage.isEmpty()) await attempt('token of a removed app', removeToken);
  const token = await storedToken();
  if (token) {
    actions.doLogIn(true);
    void checkAppVersion();
  } else if (await storage.get('isSuspendedArtist')) {
    actions.doSuspendArtist(true);
  }
}

export async function startPush() {
  await attempt('push', () => push.start(config.onesignal_app_id, config.TEST_MODE));
  if (await storage.get('notificationPermissionDate')) return;
  void push.askPermission();
  void storage.set('notificationPermissionDate', new Date().toISOString());
}

/** Every screen has the seller's record before the server answers. */
export async function recallSeller() {
  const remembered = readJson([sellerDetails], await storage.get('sellerDetails'));
  // The server may have been quicker.
  if (remembered && !getState().sellerDetails.length) actions.doSeller(remembered);
}
