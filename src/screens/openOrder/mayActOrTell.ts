import { ShowMessage } from '@/core/notices';
import { getState } from '@/core/store';

/** Whether the seller's membership lets them act on the open order. If it doesn't, they are told so. */
export function mayActOrTell() {
  const isSuspended = getState().suspendOrderActions;
  if (isSuspended) ShowMessage.message('Please Review Membership to perform this action');
  return !isSuspended;
}
