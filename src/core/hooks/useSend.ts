import { useEffect, useState, useSyncExternalStore } from 'react';

import { sessionNumber } from '@/core/session';

import { isBusy, opened, sendOnce, subscribe } from './sending';
import { writeOnce, type Write } from './writeOnce';

interface Options {
  /** Writes to the same record wait for each other; don't wait for one of them inside another. */
  record?: string;
  /** Holds back the next press also after the screen was left and opened again. */
  outlasts?: boolean;
}

export type Once = <Result, Trace = undefined>(
  write: Write<Result, Trace>,
) => ReturnType<typeof writeOnce<Result, Trace>>;

/** What a button hands to `send`. */
export type Task<Result = unknown> = (once: Once) => Promise<Result>;

/**
 * Sends what the seller asked for: `const [send, busy] = useSend('offer 12')`.
 * A second press while the first still runs does nothing, whichever button of an open screen it came from.
 * The task gives its reply to `accepted`, which tells the seller of a refusal:
 *
 *     send(async () => accepted(await ApiCall.saveCard(card)) && close());
 *
 * What must not happen twice goes through `once`, with the question that tells whether it has arrived:
 *
 *     send(async (once) => {
 *       const sent = await once({ content: offer, write: () => ApiCall.makeAnOfferV2(offer), hasArrived });
 *       if (sent) close();
 *     });
 */
export function useSend(what: string, { record = what, outlasts = false }: Options = {}) {
  // The session in which the screen opened: signing in is still busy after it has begun the next one.
  const [session] = useState(sessionNumber);
  const [button] = useState(() => ({}));
  const key = `${session} ${what}`;
  const busy = useSyncExternalStore(subscribe, () => isBusy(key));

  useEffect(() => opened(button, key), [button, key]);

  const send = <Result>(task: Task<Result>) =>
    sendOnce(button, {
      what: key,
      record: `${session} ${record}`,
      outlasts,
      task: (outlast) =>
        task((write) => {
          outlast();
          return writeOnce(what, write);
        }),
    });
  return [send, busy] as const;
}
