/*
 * Creates the conversation of an order and ties it to what happens around it: focus, the chat tab,
 * the app or connection coming back, requests to reload, and changed meetings. Most of these end
 * in `loadNewest`. The conversation holds the messages itself; callers get the object and
 * subscribe to it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { Id } from '@/core/api';
import { useOnTrue } from '@/core/hooks';
import { actions, useStore } from '@/core/store';
import { onComeBack } from '@/device/comeBack';
import { onReconnect } from '@/device/online';

import { createConversation } from './createConversation';

/** The conversation of the order on the screen, up to date whenever the seller or the connection comes back. */
export function useConversation(orderId: Id, isRead: boolean) {
  // Created once per mount. A later change of `orderId` or `isRead` isn't picked up, so another
  // order needs a new mount.
  const [conversation] = useState(() => createConversation(orderId, isRead));

  useEffect(() => {
    const ends = [
      conversation.begin(),
      onComeBack(() => void conversation.loadNewest()),
      onReconnect(() => void conversation.loadNewest()),
    ];
    // Each call above returns the function that ends it, and all of them run on unmount.
    return () => ends.forEach((end) => end());
  }, [conversation]);

  useOnTrue(useIsFocused(), conversation.comeBack);
  useOnTrue(
    useStore((state) => state.activeOrderConvTab === 'chat'),
    conversation.look,
  );

  useOnTrue(
    useStore((state) => state.reloadConversation),
    () => {
      // The request is lowered at once, so that the next one can raise it again.
      actions.reloadConversation(false);
      void conversation.loadNewest({ afresh: true }).then(conversation.goToEnd);
    },
  );

  // A meeting is told in the conversation, too.
  const orderEvents = useStore((state) => state.orderEvents);
  const meetingsChanged = useEffectEvent(() => {
    // The effect also runs on mount, when the first page may still be on its way; only a page that
    // is there gets refreshed.
    if (conversation.current().newest === 'there') void conversation.loadNewest();
  });
  useEffect(() => meetingsChanged(), [orderEvents]);

  return conversation;
}
