import { refreshSeller } from '@/core/refresh';
import { isSignedIn } from '@/core/session';

import { congratulate } from './carousel';
import { quizGate } from './quizGate';

/** The seller's record as the server has it now, with what a change in it brings along. */
export async function refreshAtStart() {
  if (!isSignedIn()) return;
  const seller = await refreshSeller();
  if (!seller) return;
  quizGate.check(seller);
  await congratulate(seller);
}
