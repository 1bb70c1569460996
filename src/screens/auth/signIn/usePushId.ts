import { useEffect, useRef } from 'react';

import { push } from '@/device/push';
import { waitForPushId } from '@/domain/pushId';

/** The push service's id of this installation, held as soon as the service has one. Nothing waits for it. */
export function usePushId() {
  const oneSignalId = useRef<string | null>(null);

  useEffect(() => {
    let open = true;

    async function setUserId() {
      const id = await waitForPushId(() => open);
      if (!id || !open) return;
      oneSignalId.current = id;
      push.login(id);
    }

    void setUserId();
    return () => void (open = false);
  }, []);

  return oneSignalId;
}

export type PushId = ReturnType<typeof usePushId>;
