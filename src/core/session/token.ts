import { secureStore } from '@/device/secureStore';

const KEY = 'token';

let last: Promise<unknown> = Promise.resolve();

/** Reads and writes of the token take turns, so that a late sign-out never removes a newer token. */
function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  const turn = last.then(task, task);
  last = turn.catch(() => undefined);
  return turn;
}

const read = async () => (await secureStore.get(KEY)) || null;

export const readToken = () => inTurn(read);

export const writeToken = (token: string) => inTurn(() => secureStore.set(KEY, token));

export const removeToken = () => inTurn(() => secureStore.remove(KEY));

/** Removes the token if it is still the one given. */
export const removeTokenIf = (token: string | null) =>
  inTurn(async () => {
    if ((await read()) !== token) return false;
    await secureStore.remove(KEY);
    return true;
  });
