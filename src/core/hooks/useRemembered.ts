import { useEffect, useState } from 'react';

import type { SELLER_KEYS } from '@/core/session';
import { storage } from '@/device/storage';

/** What isn't among a seller's keys would be the next one's, too: that is right only for what isn't about them. */
type Key = (typeof SELLER_KEYS)[number] | 'hasRatedCallFeature';

/**
 * What the device remembers under a key, and how to change that. Undefined until it has been read, null when
 * there is nothing.
 */
export function useRemembered(key: Key) {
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
