import { useEffect, useEffectEvent } from 'react';

/** Inside of an overlay: runs once the seller sees it. One that opens by itself may have waited for long. */
export function WhenSeen({ run }: { run: () => void }) {
  const seen = useEffectEvent(run);
  useEffect(() => seen(), []);
  return null;
}
