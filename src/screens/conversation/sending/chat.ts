import type { Id } from '@/core/api';
import type { ChatMessage, OrderDetails } from '@/core/records';

/** A message as far as the conversation can tell it from others. */
export type Written = Pick<ChatMessage, 'message' | 'chat_img'>;

/** What sending needs to know of the conversation, and what it asks it to do afterwards. */
export interface Chat {
  /** As the screen was opened with it. */
  orderId: Id;
  order: OrderDetails | undefined;
  /** The client has paid, or bought the artwork that this order sells. */
  paid: boolean;
  orderStatus: number | null;
  /** `messageSent` of `useKeywordTips`. */
  closeTips: () => void;
  checkNotificationPermission: () => void;
  /** Puts a message that has gone out among the others, before the server lists it. */
  showPosted: (message: Written) => void;
  /** Asked before sending, it gives what tells afterwards whether the message has come in all the same. */
  expectMessage: (message: Written) => () => Promise<boolean>;
  /** Loads the first page again. */
  getConversationData: () => Promise<unknown>;
  setOrderStatus: (status: number) => void;
}

/** What the seller sees after a press on send that didn't simply go out. */
export interface Warnings {
  /** The warning that lets the seller send all the same. */
  modalVisible: boolean;
  /** The notice that lists what must go. */
  sensitiveLink: boolean;
  linksBlocked: string[];
  emailsBlocked: string[];
  phoneNumberBlocked: string[];
  hasMeetingLinks: boolean;
  showSuspendArtistModal: boolean;
  /** The seller has read the warning. Holds until a message has gone out. */
  sendAnyway: boolean;
}

export interface Press {
  /** The conversation in which send was pressed. */
  chat: Chat;
  /** The same conversation as it is now; nothing once it has closed. */
  now: () => Chat | undefined;
  sendAnyway: boolean;
  blockPhone: boolean;
}
