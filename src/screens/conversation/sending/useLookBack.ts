import { useEffect, useEffectEvent, useRef } from 'react';

import { lookBack } from '@/core/hooks';
import { actions, getState } from '@/core/store';
import { draftOf, loadDrafts } from '@/domain/drafts';

import { standsAmong } from '../sent';

import { handleSendMessageSuccess } from './afterSending';
import type { Outgoing, Place } from './chat';

interface Sending extends Place {
  /** As for `useSend`. */
  what: string;
  isSending: boolean;
}

/**
 * The answer to a message may get lost, or the app be ended before it comes. What the conversation shows to have
 * arrived leaves the message box then, and anything else waits there with its files.
 */
export function useLookBack({ what, chat, now, isSending }: Sending) {
  const isOpening = useRef(true);

  const look = useEffectEvent(async () => {
    const bringsFiles = isOpening.current;
    isOpening.current = false;
    const { orderId, rows } = chat;
    await loadDrafts();
    const waiting = await lookBack<Outgoing>(what, {
      hasArrived: async (sent) => !isSending && standsAmong(rows, sent),
      onArrival: handleSendMessageSuccess({ chat, now }),
    });
    if (!waiting || !bringsFiles || !now() || getState().attachmentLinksOrder.length) return;
    if (draftOf(orderId).read() === waiting.text) actions.updateAttachmentsLink(waiting.files);
  });

  useEffect(() => void look(), [chat.rows, isSending]);
}
