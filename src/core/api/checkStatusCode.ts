import { endSessionOf } from '@/core/session/session';

const SIGNED_OUT = [401, 403, 500];

export const CheckStatusCode = {
  /** Ends the session that sent `token` when the server no longer accepts it; anything else is fine. */
  async checkCode(status: number | undefined, token: string | null) {
    if (!status || !SIGNED_OUT.includes(status)) return true;
    await endSessionOf(token);
    return undefined;
  },
};
