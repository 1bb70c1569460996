import { refreshSeller } from '@/core/refresh';
import { isSignedIn } from '@/core/session';

import { congratulate } from './carousel';

/** The seller's record as the server has it now, with what a change of membership brings along. */
export async function refreshAtStart() {
  if (!isSignedIn()) return;
  const seller = await refreshSeller();
  if (seller) await congratulate(seller);
}
