/*
 * Derives the sign-in types from `ApiCall.logIn` and reads account and name from a reply.
 */
import type { ApiCall } from '@/core/api';

export type SignInResponse = Awaited<ReturnType<typeof ApiCall.logIn>>;
export type SignInReply = NonNullable<SignInResponse>['data'];

export const accountOf = (reply: SignInReply) => reply.result || {};

export const fullName = (account: ReturnType<typeof accountOf>) =>
  [account.first_name, account.last_name].filter(Boolean).join(' ');
