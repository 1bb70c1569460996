import { forgetSeller } from '@/core/kept';
import { attempt, removeToken, serveNobody } from '@/core/session';

/**
 * The device and its services know nothing of the account any more, even if the seller never signs out of the app:
 * without its token nothing of it is fetched again.
 */
export const leaveServices = () =>
  Promise.all([serveNobody(), attempt('token', removeToken), attempt('storage', forgetSeller)]);
