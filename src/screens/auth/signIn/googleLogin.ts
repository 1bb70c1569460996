import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall, COMMON_FAILURE } from '@/core/api';
import { open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { configureGoogle, forgetGoogleAccount } from '@/core/session';
import { googleSignIn } from '@/device/googleSignIn';

import { finishSignIn } from './finishSignIn';
import { handOverPaused } from './handOverPaused';
import { accountOf, fullName } from './reply';
import type { PushId } from './usePushId';

async function askForCode() {
  try {
    configureGoogle();
    if (!(await googleSignIn.hasServices())) throw new Error('No Google Play services');
    const answer = await googleSignIn.signIn();
    return answer === 'cancelled' ? undefined : answer.serverAuthCode;
  } catch (error) {
    ShowMessage.consoleError(`ERROR IS: ${JSON.stringify(error)}`);
    ShowMessage.message(COMMON_FAILURE);
    return undefined;
  }
}

export async function googleLogin(pushId: PushId) {
  const code = await askForCode();
  if (code) await accountFromCodeApiCall(code, pushId);
}

async function accountFromCodeApiCall(code: string, pushId: PushId) {
  const response = await ApiCall.getAccountFromCode({ code, type: 1 });
  await handOverPaused(response, { show: () => open('SuspendedArtist') });
  if (!accepted(response)) return forgetGoogleAccount();
  const account = accountOf(response.data);
  MixPanelTrack.logIn(account.email);
  MixPanelTrack.authLogin(account.seller_id, fullName(account), account.email, 'Google');
  await finishSignIn(response.data, pushId);
}
