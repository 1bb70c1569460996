import { MixPanelTrack } from '@/core/analytics';
import { handOver } from '@/core/session';
import { actions } from '@/core/store';
import { storage } from '@/device/storage';

import { accountOf, type SignInResponse } from './reply';

interface Options {
  show: () => void;
  /** The address that signed in, where the seller typed one. */
  email?: string;
}

/** Leads the seller of a paused account to the screen that says so. False for every other answer. */
export async function handOverPaused(response: SignInResponse, { show, email }: Options) {
  const reply = response?.data;
  if (reply?.success !== false || reply.suspended !== true) return false;
  const account = accountOf(reply);
  await handOver(account);
  await storage.set('isSuspendedArtist', 'true');
  await storage.set('suspendedDetails', JSON.stringify(account));
  show();
  actions.doSuspendArtist(true);
  MixPanelTrack.logIn(email ?? account.email);
  return true;
}
