import { MixPanelTrack } from '@/core/analytics';
import { attempt, forgetGoogleAccount, removeToken, showSignedOut } from '@/core/session';
import { getList } from '@/core/store';
import { messenger } from '@/device/messenger';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

/** Signs out, but keeps what the device remembers of the seller: the account may be opened again. */
export async function leavePausedAccount() {
  await attempt('messenger', () => messenger.logOut());
  await attempt('push', () => push.logout());
  await attempt('token', () => removeToken());
  await storage.remove('jobsFilter');
  if (getList().testMode) await storage.remove('accountReviewSubmittedDate');
  await attempt('google', () => forgetGoogleAccount());
  await storage.set('isIntercomLoggedIn', 'false');
  MixPanelTrack.reset();
  showSignedOut();
}
