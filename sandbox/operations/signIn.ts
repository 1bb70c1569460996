import { accountByEmail, tokenOf, type Account } from '../data/accounts';

import { no, ok, type Handlers } from './call';

function signIn(account: Account | undefined, refusal: string) {
  if (!account || account.deleted) return no(refusal);
  if (account.suspended) {
    return {
      ...no('Your account has been paused. Please contact support.'),
      suspended: true,
      result: account.record,
    };
  }
  return { ...ok(account.record), token: tokenOf(account) };
}

/** Outside accounts stand for the seller of the address in their code. */
const outsideAccount = (kind: 'google' | 'apple', code: unknown) => String(code).replace(`${kind}-`, '');

export const signInOperations: Handlers = {
  logIn: ({ data, body }) => {
    const account = accountByEmail(data, body.email);
    return signIn(account?.password === body.password ? account : undefined, 'Incorrect email or password');
  },
  getAccountFromCode: ({ data, body }) =>
    signIn(
      accountByEmail(data, outsideAccount('google', body.code)),
      'No artist account uses this Google account',
    ),
  appleSignIn: ({ data, body }) =>
    signIn(
      accountByEmail(data, outsideAccount('apple', body.identityToken)),
      'No artist account uses this Apple ID',
    ),
  forgotPasswordLink: ({ data, body }) =>
    accountByEmail(data, body.email) ? ok() : no('There is no account with this email address'),
  getAppVersion: () =>
    ok([
      { current_version_code: 1, minimum_version_code: 1 },
      { current_version_code: 1, minimum_version_code: 1 },
    ]),
};
