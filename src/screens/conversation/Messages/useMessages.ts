import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import type { Id } from '@/core/api';
import { actions, useList } from '@/core/store';
import { onAppState } from '@/device/appState';

import { useTurn } from '../useTurn';

import { openConversation } from './openConversation';

/** The messages of the order on the screen, up to date whenever the seller comes back to them. */
export function useMessages(orderId: Id, isRead: boolean) {
  const [conversation] = useState(() => openConversation(orderId, isRead));
  const shown = useSyncExternalStore(conversation.subscribe, conversation.current);
  // Each time it grows, the list goes to its end.
  const [jumps, setJumps] = useState(0);
  const goToEnd = () => setJumps((before) => before + 1);

  useEffect(() => conversation.begin(), [conversation]);

  function comeBack() {
    goToEnd();
    void conversation.loadNewest();
  }
  useTurn(useIsFocused(), comeBack);
  useEffect(
    () =>
      onAppState((state) => {
        if (state === 'active') void conversation.loadNewest();
      }),
    [conversation],
  );

  useTurn(
    useList((list) => list.reloadConversation),
    () => {
      actions.reloadConversation(false);
      void conversation.loadNewest({ afresh: true }).then(goToEnd);
    },
  );

  // A meeting is told in the conversation, too.
  const orderEvents = useList((list) => list.orderEvents);
  const meetingsChanged = useEffectEvent(() => {
    if (shown.newest === 'there') void conversation.loadNewest();
  });
  useEffect(() => meetingsChanged(), [orderEvents]);

  return {
    ...shown,
    ...conversation,
    jumps,
    comeBack,
    showPosted(message: Parameters<typeof conversation.showPosted>[0]) {
      conversation.showPosted(message);
      goToEnd();
    },
  };
}

export type Messages = ReturnType<typeof useMessages>;
