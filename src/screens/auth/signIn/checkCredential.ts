import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { markComplaint, ShowMessage } from '@/core/notices';
import { cleanEmail, isEmailAddress } from '@/domain/emailAddress';

import { showOnly } from '../showOnly';

import { beginSignIn, finishSignIn } from './finishSignIn';
import { handOverPaused } from './handOverPaused';

/** Signs in with what the seller typed. */
export async function checkCredential(typed: string, password: string, isHere: () => boolean) {
  if (!typed && !password) return ShowMessage.message('Please Enter Email Id & Password');
  if (!isEmailAddress(typed)) return ShowMessage.message('Please Enter a valid Email Id');
  const email = cleanEmail(typed);
  const isOvertaken = beginSignIn();
  const response = await ApiCall.logIn({ email, password });
  if (isOvertaken()) return;
  if (await handOverPaused(response, { email, show: () => showOnly('SuspendedArtist') })) return;
  // Why not is for the form alone to say, and the seller may be asking for a new password by now.
  if (!response?.data?.success && !isHere()) return;
  if (!accepted(response)) return markComplaint();
  await finishSignIn(response.data, { onKept: () => MixPanelTrack.logIn(email) });
}
