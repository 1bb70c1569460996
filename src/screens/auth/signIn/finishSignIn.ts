import type { Id } from '@/core/api';
import { attempt, keepSignIn } from '@/core/session';
import { sleep } from '@/core/sleep';
import { actions } from '@/core/store';
import { tellPushId } from '@/domain/pushId';

import { accountOf, type SignInReply } from './reply';

let overtaken = 0;
let finishNow = () => {};

/**
 * To be called when the seller begins to sign in. What it gives tells whether the answer comes too late:
 * another sign-in was accepted since, or the seller has left the form.
 */
export function beginSignIn() {
  const before = overtaken;
  return () => overtaken !== before;
}

/**
 * Whoever leaves the form may be about to sign in as somebody else: no late answer gets in between, and what
 * was accepted already shows at once.
 */
export function leaveSignIn() {
  overtaken += 1;
  finishNow();
}

interface Options {
  /** Runs once the account is kept, and nobody else is known, before the server hears of the device. */
  onKept?: () => void;
  /** How long the signed-in screens keep the seller waiting, in milliseconds. */
  pause?: number;
}

/** The steps after every accepted sign-in. At their end the signed-in screens take the place of these. */
export async function finishSignIn(reply: SignInReply, { onKept, pause }: Options = {}) {
  const account = accountOf(reply);
  if (!reply.token) throw new Error('The server accepted the sign-in but gave no token');
  overtaken += 1;
  const left = new Promise<void>((done) => (finishNow = done));
  await keepSignIn(reply.token, account);
  onKept?.();
  await Promise.race([left, tellDevice(account.seller_id, pause)]);
  actions.doLogIn(true);
}

async function tellDevice(seller_id: Id | null | undefined, pause = 0) {
  await attempt('device id', () => tellPushId(seller_id));
  await sleep(pause);
}
