import { useEffectEvent, useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { useTakenAway } from '@/core/navigation';

import type { Host } from './host';
import { uploadsOf } from './uploads';

/** The uploads of a host. They end with it, unless it keeps its files when something else is opened in its place. */
export function useUploads(host: Host) {
  const [uploads] = useState(() => uploadsOf(host));
  const isTakenAway = useTakenAway();

  useLayoutEffect(() => uploads.draw(host));
  useLayoutEffect(() => uploads.hold(host.getImageList), [uploads, host.getImageList]);
  const leave = useEffectEvent(() => uploads.leave(isTakenAway()));
  useLayoutEffect(() => {
    uploads.enter();
    return () => leave();
  }, [uploads]);

  return { ...uploads, ...useSyncExternalStore(uploads.subscribe, uploads.current) };
}
