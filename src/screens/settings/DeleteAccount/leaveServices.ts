import { forgetSeller } from '@/core/kept';
import { attempt, forgetGoogleAccount, removeToken, serveNobody } from '@/core/session';

/**
 * The device and its services know nothing of the account any more, even if the seller never signs out of the app:
 * without its token nothing of it is fetched again.
 */
export const leaveServices = () =>
  Promise.all([
    serveNobody(),
    attempt('google', () => forgetGoogleAccount()),
    attempt('token', removeToken),
    attempt('storage', forgetSeller),
  ]);
