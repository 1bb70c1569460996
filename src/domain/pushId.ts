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
export async function waitForPushId(isWanted: () => boolean) {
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
  await storage.remove(TAKEN);
  const response = await ApiCall.saveDeviceId({ seller_id, device_id });
  ShowMessage.consoleLog(response?.data);
  if (device_id && response?.data?.success) await storage.set(TAKEN, `${seller_id}/${device_id}`);
}

export const savePushId = (seller_id: Id | null | undefined, device_id: string | null) =>
  inTurn(() => send(seller_id, device_id));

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
    push.login(id);
    await send(seller_id, id);
  });
}
