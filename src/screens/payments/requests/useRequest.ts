import { useState } from 'react';

import { accepted, isAnswered, type Response, type ServerReply } from '@/core/api';
import { useSend, useShownNow } from '@/core/hooks';
import { ownPlace, type KeptPlace } from '@/core/kept';
import { useIsHere } from '@/core/navigation';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { useOpenOrder } from '@/screens/openOrder';

import { isUnchanged, type Billed } from './rules';

/** Told where no answer came: nobody can look up what a client has been asked for. */
export const mayHaveBeenAsked = (client: string) =>
  `No answer came. ${client} may have been asked already: please check with them before you ask again.`;

export interface RequestToClient {
  /** As for `useSend`. */
  what: string;
  /** As the seller sees it. */
  billed: Billed;
  client: string;
  request: () => Promise<Response<ServerReply> | undefined>;
  /** Takes the place of what the server says when it refuses. */
  refusal?: string;
  /** Says that the client has been asked. */
  news: string;
  close: () => void;
}

/**
 * Asks a client for money. A tapped message may take the card away meanwhile: then a notice brings the news, and
 * so does the card if it has been opened anew.
 */
export function useRequest({ what, billed, client, request, refusal, news, close }: RequestToClient) {
  const { refetchDocuments } = useOpenOrder();
  const [send, busy] = useSend(what);
  const [isSent, setSent] = useState(false);
  const setSentNow = useShownNow(what, setSent);
  const isHere = useIsHere();

  async function requestIn(underWay: KeptPlace<true>) {
    underWay.write(true);
    await underWay.save();
    return request();
  }

  /** Nobody is asked for what they have just paid. */
  async function isStillOwed() {
    const found = await refetchDocuments();
    if (!found) ShowMessage.message(COMMON_FAILURE);
    else if (isUnchanged(billed, [...found.offers, ...found.invoices])) return true;
    else {
      close();
      ShowMessage.message(`The payments have changed meanwhile. Please check them before you ask ${client}.`);
    }
    return false;
  }

  const ask = () =>
    send(async () => {
      const underWay = ownPlace<true>(what);
      // The app may have been ended before the answer came.
      const wasUnderWay = await underWay.read();
      if (!wasUnderWay && !(await isStillOwed())) return;
      const reply = wasUnderWay ? undefined : await requestIn(underWay);
      underWay.write(undefined);
      if (!isAnswered(reply)) return ShowMessage.message(mayHaveBeenAsked(client));
      if (refusal && !reply.data.success) return ShowMessage.message(refusal);
      if (!accepted(reply)) return;
      setSentNow()?.(true);
      if (!isHere()) ShowMessage.message(news);
    });

  return { ask: () => void ask(), busy, isSent };
}
