import { secureStore } from '@/device/secureStore';

import { serialQueue } from './serialQueue';

const KEY = 'token';

/** So that a late sign-out never removes a newer token. */
const inTurn = serialQueue();

const read = async () => (await secureStore.get(KEY)) || null;

/** An empty token counts as none, should the store refuse to remove it. */
const remove = () => secureStore.remove(KEY).catch(() => secureStore.set(KEY, ''));

export const readToken = () => inTurn(read);

export const writeToken = (token: string) => inTurn(() => secureStore.set(KEY, token));

export const removeToken = () => inTurn(remove);

/** Removes the token if it is still the one given. It fails when nobody can tell. */
export const removeTokenIf = (token: string | null) =>
  inTurn(async () => {
    if ((await read()) !== token) return false;
    // One that can't be removed is refused again at the next start.
    await remove().catch(() => undefined);
    return true;
  });
