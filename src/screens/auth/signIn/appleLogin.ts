/*
 * Signs the seller in with Apple: the device's sheet gives an identity token, the server exchanges
 * it for an account, and `finishSignIn` keeps that. `isOvertaken` is taken before the sheet opens
 * and asked after each wait, so a late answer is dropped.
 */
import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { open } from '@/core/navigation';
import { markComplaint, ShowMessage } from '@/core/notices';
import { appleSignIn } from '@/device/appleSignIn';

import { beginSignIn, finishSignIn } from './finishSignIn';
import { handOverPaused } from './handOverPaused';
import { accountOf, fullName } from './reply';

/** Apple's sheet is still closing when the server has long answered. */
const SHEET_CLOSES = 1500;

export async function appleLogin() {
  const isOvertaken = beginSignIn();
  try {
    const answer = await appleSignIn.signIn();
    if (answer === 'cancelled') return ShowMessage.consoleLog('User canceled Apple Sign in.');
    if (!answer.identityToken) throw new Error('Apple gave no identity token');
    if (!isOvertaken()) await appleSignInApiCall(answer.identityToken, isOvertaken);
  } catch (error) {
    ShowMessage.consoleError(error);
    ShowMessage.message('Some error has occured, please try again.');
  }
}

async function appleSignInApiCall(identityToken: string, isOvertaken: () => boolean) {
  const response = await ApiCall.appleSignIn({ identityToken });
  // Comes before the check for a missing reply, so a seller who has left the form gets no error
  // message.
  if (isOvertaken()) return;
  if (!response) throw new Error('No reply to the Apple sign-in');
  await handOverPaused(response, { show: () => open('SuspendedArtist') });
  if (!accepted(response)) return markComplaint();
  const account = accountOf(response.data);
  const onKept = () => {
    MixPanelTrack.authLogin(account.seller_id, fullName(account), account.email, 'Apple');
    MixPanelTrack.logIn(account.email);
  };
  // The pause starts after the push id step and ends early if the seller leaves the form.
  await finishSignIn(response.data, { onKept, pause: SHEET_CLOSES });
}
