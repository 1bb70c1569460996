import { useEffect, useEffectEvent } from 'react';

import { lookBack } from '@/core/sending';

import { forgetSaved } from './useKeptAnswers';

interface Question<Sent> {
  /** Whether what was sent is among the rows. */
  isThere: (sent: Sent) => boolean;
  onArrival?: (sent: Sent) => void;
}

/**
 * The app may be ended before it hears that something new has arrived. Once its list shows it, the words aren't offered
 * as unsaved: they would be added twice. `what` is the name of the form and of the write, and its trace holds the answers.
 */
export function useLateArrival<Sent extends { answers: object }>(
  what: string,
  rows: unknown[] | undefined,
  { isThere, onArrival }: Question<Sent>,
) {
  const look = useEffectEvent(() =>
    lookBack<Sent>(what, {
      hasArrived: async (sent) => isThere(sent),
      async onArrival(sent) {
        await forgetSaved(what, sent.answers);
        onArrival?.(sent);
      },
    }),
  );
  useEffect(() => {
    if (rows) void look();
  }, [what, rows]);
}
