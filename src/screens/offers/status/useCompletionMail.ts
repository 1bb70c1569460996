import { useEffect, useEffectEvent, useState } from 'react';

import { ApiCall, reasonOf, type Response, type ServerReply } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ownPlace } from '@/core/kept';
import { ShowMessage } from '@/core/notices';
import { useStore } from '@/core/store';
import { isEditing } from '@/domain/orderEditors';
import { completionMail } from '@/screens/completion';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';
import { documentName } from '@/screens/payments';

import { isDraft } from '../isDraft';
import { useUnsaved } from '../useSavedFirst';

const UNTOLD = 'The job is complete, but your client may not have been told.';
const toldOnce = (what: string) => `Your client will be told that the job is complete once ${what}.`;

/** The server's answer isn't agreed on and may be a bare "OK". A page comes from something on the way to it. */
function isSent(reply: Response<ServerReply> | undefined) {
  if (!reply || reply.status >= 400) return false;
  const said = reply.data as ServerReply | string | null;
  return typeof said === 'string' ? !said.trimStart().startsWith('<') : said?.success !== false;
}

/**
 * Gives what mails the client of a completed job what is left to pay. While changes to that aren't saved they would read
 * an older sum, so the mail waits, if need be over the end of the app.
 */
export function useCompletionMail() {
  const { orderId, order, userFirst, refetchDocuments } = useOpenOrder();
  const unsavedOf = useUnsaved();
  const what = `completion mail of order ${orderId}`;
  /** True until it goes out, and false until somebody has heard what became of it. */
  const [owed] = useState(() => ownPlace<boolean>(what));
  const [send, , named] = useSend(what, ofOrder(orderId));

  async function readBilled() {
    const found = await refetchDocuments();
    return found && [...found.offers, ...found.invoices].filter((each) => !isDraft(each));
  }

  const deliver = () =>
    void send(async () => {
      const isOwed = order && (await owed.read());
      if (isOwed === false) {
        // The app or the session had ended by then.
        owed.write(undefined);
        return ShowMessage.message(named(UNTOLD));
      }
      if (!isOwed) return;
      const before = await readBilled();
      const unsaved = before ? await unsavedOf(before.map(documentName)) : null;
      // One of them may have been on its way.
      const billed = await readBilled();
      if (!billed || unsaved === null) return ShowMessage.message(named(UNTOLD));
      if (unsaved) {
        const changes = `your changes to ${unsaved.kind} ${orderId}-${unsaved.count}`;
        return ShowMessage.message(toldOnce(`${changes} are saved or discarded`));
      }
      // Where no answer comes the client may have it already.
      owed.write(false);
      await owed.save();
      const reply = await ApiCall.completeOrder(completionMail(order, userFirst, billed));
      // Nothing went out if the session was over.
      const isOver = reply?.status === 401;
      owed.write(isOver || undefined);
      void owed.save();
      if (isOver) ShowMessage.message(toldOnce(`you have signed in again and opened order ${orderId}`));
      else if (!isSent(reply)) ShowMessage.message(reasonOf(reply, named(UNTOLD)));
    });

  const mayDeliver = useStore((state) => !isEditing(state)) && order !== undefined;
  const look = useEffectEvent(deliver);
  useEffect(() => {
    if (mayDeliver) look();
  }, [mayDeliver]);

  return () => {
    owed.write(true);
    deliver();
  };
}
