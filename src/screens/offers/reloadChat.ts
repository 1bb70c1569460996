import { actions } from '@/core/store';

/** The server needs a moment until its notice of an offer stands in the chat. */
const UNTIL_IN_CHAT = 3000;

export const reloadChat = () => void setTimeout(() => actions.reloadConversation(true), UNTIL_IN_CHAT);
