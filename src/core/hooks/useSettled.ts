import { useEffect, useEffectEvent } from 'react';

import { settle, whenSent } from '@/core/sending';

/** What was sent, by its name, and how to find out what became of it. */
type Sent = { what: string } & Parameters<typeof settle<any>>[1];

/**
 * What got no answer may arrive all the same, though the seller has given it up or the app was ended. This finds out and
 * makes up for what follows on it. A try that never arrived is forgotten. Leave out what the seller can still try again.
 */
export function useSettled(sent: Sent[]) {
  const look = useEffectEvent(() => {
    for (const { what, ...its } of sent) void Promise.resolve(whenSent(what)).then(() => settle(what, its));
  });
  const names = sent.map(({ what }) => what).join();
  useEffect(() => look(), [names]);
}
