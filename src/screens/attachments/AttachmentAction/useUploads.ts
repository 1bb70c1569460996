import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { useGivenUp } from '@/widgets/useCard';

import type { Host } from './host';
import { uploadsOf } from './uploads';

/** The uploads of a host. They go on when it is left, unless it is given up. */
export function useUploads(host: Host) {
  const [uploads] = useState(() => uploadsOf(host));

  useLayoutEffect(() => uploads.draw(host));
  useLayoutEffect(() => uploads.hold(host.getImageList), [uploads, host.getImageList]);
  useLayoutEffect(() => {
    uploads.enter();
    return uploads.leave;
  }, [uploads]);
  useGivenUp(uploads.stop);

  return { ...uploads, ...useSyncExternalStore(uploads.subscribe, uploads.current) };
}
