import { COMMON_FAILURE, lastNotice, ShowMessage } from '@/core/notices';
import { refreshSeller } from '@/core/refresh';
import { isSignedIn, readToken } from '@/core/session';

import { congratulate } from './carousel';
import { quizGate } from './quizGate';

/** The seller's record as the server has it now, with what a change in it brings along. */
export async function refreshAtStart() {
  if (!isSignedIn()) return;
  const notice = lastNotice();
  const seller = await refreshSeller();
  if (!seller) {
    // An answer that signs the seller out takes their token away.
    const isStillIn = await readToken().catch(() => true);
    // After other news it would pass for a failure of what that was about, as of a message that has gone out.
    if (isStillIn && notice === lastNotice()) ShowMessage.message(COMMON_FAILURE);
    return;
  }
  quizGate.check(seller);
  await congratulate(seller);
}
