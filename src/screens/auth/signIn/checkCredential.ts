import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { markComplaint, ShowMessage } from '@/core/notices';
import { cleanEmail, isEmailAddress } from '@/domain/emailAddress';

import { showOnly } from '../showOnly';

import { beginSignIn, finishSignIn } from './finishSignIn';
import { handOverPaused } from './handOverPaused';

/** Signs in with what the seller typed. */
export async function checkCredential(typed: string, password: string) {
  if (!typed && !password) return ShowMessage.message('Please Enter Email Id & Password');
  if (!isEmailAddress(typed)) return ShowMessage.message('Please Enter a valid Email Id');
  const email = cleanEmail(typed);
  const isOvertaken = beginSignIn();
  const response = await ApiCall.logIn({ email, password });
  if (isOvertaken()) return;
  if (await handOverPaused(response, { email, show: () => showOnly('SuspendedArtist') })) return;
  if (!accepted(response)) return markComplaint();
  await finishSignIn(response.data, { onKept: () => MixPanelTrack.logIn(email) });
}
