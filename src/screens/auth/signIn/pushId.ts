import { push } from '@/device/push';
import { waitForPushId } from '@/domain/pushId';

let oneSignalId: string | null = null;

/** The push service's id of this installation, held as soon as the service has one. Nothing waits for it. */
export const heldPushId = () => oneSignalId;

/** Asks for it, and gives what ends the asking. */
export function setUserId() {
  let isWanted = true;

  async function ask() {
    const id = await waitForPushId(() => isWanted);
    if (!id || !isWanted) return;
    oneSignalId = id;
    push.login(id);
  }

  void ask();
  return () => void (isWanted = false);
}
