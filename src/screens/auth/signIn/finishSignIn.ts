import { ApiCall } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { attempt, keepSignIn } from '@/core/session';
import { actions } from '@/core/store';

import { accountOf, type SignInReply } from './reply';
import type { PushId } from './usePushId';

let accepted = 0;

/**
 * To be called when the seller begins to sign in. What it gives tells whether another sign-in was accepted
 * since: the answer to this one must not take the place of that seller.
 */
export function beginSignIn() {
  const before = accepted;
  return () => accepted !== before;
}

interface Options {
  /** Runs once the account is kept, before the server hears of the device. */
  onKept?: () => void;
  /** How long the signed-in screens keep the seller waiting, in milliseconds. */
  pause?: number;
}

/** The steps after every accepted sign-in. At their end the signed-in screens take the place of these. */
export async function finishSignIn(reply: SignInReply, pushId: PushId, { onKept, pause }: Options = {}) {
  const account = accountOf(reply);
  if (!reply.token) throw new Error('The server accepted the sign-in but gave no token');
  accepted += 1;
  await keepSignIn(reply.token, account);
  onKept?.();
  await attempt('device id', async () => {
    const response = await ApiCall.saveDeviceId({ seller_id: account.seller_id, device_id: pushId.current });
    ShowMessage.consoleLog(response?.data);
  });
  if (pause) await new Promise((done) => setTimeout(done, pause));
  actions.doLogIn(true);
}
