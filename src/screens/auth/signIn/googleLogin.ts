/*
 * Signs the seller in with Google: the device gives a one-time code, the server turns it into an
 * account, and `finishSignIn` keeps that. A run that ends without an account makes the device
 * forget the Google account again.
 */
import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall, COMMON_FAILURE } from '@/core/api';
import { open } from '@/core/navigation';
import { markComplaint, ShowMessage } from '@/core/notices';
import { attempt, configureGoogle, forgetGoogleAccount } from '@/core/session';
import { googleSignIn } from '@/device/googleSignIn';

import { beginSignIn, finishSignIn } from './finishSignIn';
import { handOverPaused } from './handOverPaused';
import { accountOf, fullName } from './reply';

/**
 * Gives undefined when the seller cancels, which stays silent, and when something fails, which
 * shows a message here. The caller needn't tell them apart.
 */
async function askForCode() {
  try {
    configureGoogle();
    if (!(await googleSignIn.hasServices())) throw new Error('No Google Play services');
    // Whoever signed in here last may be somebody else, and Android would go on with them unasked.
    await googleSignIn.signOut();
    const answer = await googleSignIn.signIn();
    return answer === 'cancelled' ? undefined : answer.serverAuthCode;
  } catch (error) {
    ShowMessage.consoleError(`ERROR IS: ${JSON.stringify(error)}`);
    ShowMessage.message(COMMON_FAILURE);
    return undefined;
  }
}

export async function googleLogin() {
  const isOvertaken = beginSignIn();
  const code = await askForCode();
  if (!code) return;
  // If the sign-in is already overtaken, the code isn't sent at all, and the clean-up below still
  // runs.
  const isDone = !isOvertaken() && (await accountFromCodeApiCall(code, isOvertaken));
  // Google keeps nobody who didn't get in.
  if (!isDone) await attempt('google', forgetGoogleAccount);
}

/**
 * True only once `finishSignIn` is through; an overtaken or refused sign-in gives false.
 */
async function accountFromCodeApiCall(code: string, isOvertaken: () => boolean) {
  const response = await ApiCall.getAccountFromCode({ code, type: 1 });
  if (isOvertaken()) return false;
  await handOverPaused(response, { show: () => open('SuspendedArtist') });
  if (!accepted(response)) {
    markComplaint();
    return false;
  }
  const account = accountOf(response.data);
  const onKept = () => {
    MixPanelTrack.logIn(account.email);
    MixPanelTrack.authLogin(account.seller_id, fullName(account), account.email, 'Google');
  };
  await finishSignIn(response.data, { onKept });
  return true;
}
