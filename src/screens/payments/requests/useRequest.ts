import { useState, useSyncExternalStore } from 'react';

import { accepted, isAnswered, type Response, type ServerReply } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ownPlace, type Place } from '@/core/kept';
import { createListeners } from '@/core/listeners';
import { useIsHere } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';

/** How often clients have been asked for each thing. */
const asked = new Map<string, number>();
const timesAsked = (what: string) => asked.get(what) ?? 0;
const { subscribe, tell } = createListeners();

function hasBeenAsked(what: string) {
  asked.set(what, timesAsked(what) + 1);
  tell();
}

/** Told where no answer came: nobody can look up what a client has been asked for. */
export const mayHaveBeenAsked = (client: string) =>
  `No answer came. ${client} may have been asked already: please check with them before you ask again.`;

export interface RequestToClient {
  /** As for `useSend`. */
  what: string;
  client: string;
  request: () => Promise<Response<ServerReply> | undefined>;
  /** Takes the place of what the server says when it refuses. */
  refusal?: string;
  /** Says that the client has been asked. */
  news: string;
}

/**
 * Asks a client for money. A tapped message may take the card away meanwhile: then a notice brings the news, and
 * so does the card if it has been opened anew.
 */
export function useRequest({ what, client, request, refusal, news }: RequestToClient) {
  const [send, busy] = useSend(what);
  const times = useSyncExternalStore(subscribe, () => timesAsked(what));
  const [before] = useState(times);
  const isHere = useIsHere();

  async function requestIn(underWay: Place<true>) {
    underWay.write(true);
    await underWay.save();
    return request();
  }

  const ask = () =>
    send(async () => {
      const underWay = ownPlace<true>(what);
      // The app may have been ended before the answer came.
      const reply = (await underWay.read()) ? undefined : await requestIn(underWay);
      underWay.write(undefined);
      if (!isAnswered(reply)) return ShowMessage.message(mayHaveBeenAsked(client));
      if (refusal && !reply.data.success) return ShowMessage.message(refusal);
      if (!accepted(reply)) return;
      hasBeenAsked(what);
      if (!isHere()) ShowMessage.message(news);
    });

  return { ask: () => void ask(), busy, isSent: times > before };
}
