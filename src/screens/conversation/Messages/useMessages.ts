import { useEffect, useState, useSyncExternalStore } from 'react';

import type { Id } from '@/core/api';

import { openConversation } from './openConversation';

/** The messages of the order on the screen, from its opening until it closes. */
export function useMessages(orderId: Id, isRead: boolean) {
  const [conversation] = useState(() => openConversation(orderId, isRead));
  const shown = useSyncExternalStore(conversation.subscribe, conversation.current);

  useEffect(() => conversation.begin(), [conversation]);

  return { ...shown, ...conversation };
}

export type Messages = ReturnType<typeof useMessages>;
