import { useEffect, useState } from 'react';

import { storage } from '@/device/storage';

/**
 * What the device remembers under a key, and how to change that. Undefined until it has been read, null when
 * there is nothing.
 */
export function useRemembered(key: string) {
  const [value, setValue] = useState<string | null>();

  useEffect(() => {
    // What was put there meanwhile is newer.
    void storage.get(key).then((stored) => setValue((now) => (now === undefined ? stored : now)));
  }, [key]);

  function remember(next: string) {
    setValue(next);
    return storage.set(key, next);
  }
  return [value, remember] as const;
}
