import { useEffect, useRef } from 'react';

import { push } from '@/device/push';

const TRIES = 20;
const PAUSE = 1000;

/** The push service's id of this installation, held as soon as the service has one. Nothing waits for it. */
export function usePushId() {
  const oneSignalId = useRef<string | null>(null);

  useEffect(() => {
    let left = TRIES;
    let timer: ReturnType<typeof setTimeout>;

    async function setUserId() {
      const id = await push.id();
      if (left <= 0) return;
      left -= 1;
      if (id) {
        oneSignalId.current = id;
        push.login(id);
      } else if (left) {
        timer = setTimeout(setUserId, PAUSE);
      }
    }

    void setUserId();
    return () => {
      left = 0;
      clearTimeout(timer);
    };
  }, []);

  return oneSignalId;
}

export type PushId = ReturnType<typeof usePushId>;
