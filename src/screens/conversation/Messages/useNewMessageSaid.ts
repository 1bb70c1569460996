/*
 * Watches the rows for a new message from the client and has the screen reader say it, with the
 * client's name. A ref keeps the id of the last one heard, so new renders don't repeat it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import type { ChatMessage } from '@/core/records';
import { say } from '@/device/screenReader';
import { clientName } from '@/domain/clientName';
import { isMessage } from '@/domain/sentMessages';
import { useOpenOrder } from '@/screens/openOrder';

import { bareText } from '../rows/messageText';

/** Says what the client writes while the conversation is open. */
export function useNewMessageSaid(rows: ChatMessage[]) {
  const { userFirst, userLast, isOutsideMembership: isMasked } = useOpenOrder();
  const newest = rows.find((row) => row.message_from === 'B' && isMessage(row));
  // What is there on the first render counts as heard and isn't read out.
  const heard = useRef(newest?.id);

  const tell = useEffectEvent(() => {
    const who = `New message from ${clientName(userFirst, userLast).trim()}`;
    // Where the client is masked, only the arrival is told, not the text.
    const text = isMasked ? undefined : bareText(newest?.message ?? '');
    say(text ? `${who}: ${text}` : who);
  });

  const id = newest?.id;
  useEffect(() => {
    if (id === heard.current) return;
    heard.current = id;
    // The id is undefined when no client message is left among the rows, and then there is nothing
    // to say.
    if (id !== undefined) tell();
  }, [id]);
}
