import { ApiCall, type Id } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { isSignedIn, lastAccount, serialQueue, sessionNumber } from '@/core/session';
import { sleep } from '@/core/sleep';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

/** Whose notices the server sends to which installation, as far as it has said so. */
const TAKEN = 'savedDeviceId';

const TRIES = 20;
const PAUSE = 1000;

/** The push service's id of this installation. A new one has none for a while. */
async function waitForPushId(isWanted: () => boolean) {
  for (let left = TRIES; left > 0 && isWanted(); left -= 1) {
    const id = await push.id();
    if (id) return id;
    await sleep(PAUSE);
  }
  return null;
}

/** The server keeps what reaches it last. */
const inTurn = serialQueue();

async function send(seller_id: Id | null | undefined, device_id: string | null) {
  if (device_id) push.login(device_id);
  await storage.remove(TAKEN);
  const response = await ApiCall.saveDeviceId({ seller_id, device_id });
  ShowMessage.consoleLog(response?.data);
  if (device_id && response?.data?.success) await storage.set(TAKEN, `${seller_id}/${device_id}`);
}

/** Whoever has just signed in needn't wait for it: `checkPushId` sends one that comes later. */
export const tellPushId = (seller_id: Id | null | undefined) =>
  inTurn(async () => send(seller_id, await push.id()));

/** Sends the id again unless the server has taken it: without it the seller hears of no new lead. */
export async function checkPushId() {
  const session = sessionNumber();
  const isWanted = () => isSignedIn() && session === sessionNumber();
  const id = await waitForPushId(isWanted);
  if (!id) return;
  const { seller_id } = await lastAccount();
  await inTurn(async () => {
    const isTaken = (await storage.get(TAKEN)) === `${seller_id}/${id}`;
    if (isTaken || !seller_id || !isWanted()) return;
    await send(seller_id, id);
  });
}
