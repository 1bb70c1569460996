import type { Id } from '@/core/api';
import type { Once } from '@/core/hooks';
import type { ChatMessage, OrderDetails } from '@/core/records';
import type { Draft } from '@/domain/drafts';
import type { Sent, Written } from '@/domain/sentMessages';

/** What sending needs to know of the conversation, and what it asks it to do afterwards. */
export interface Chat {
  /** As the screen was opened with it. */
  orderId: Id;
  order: OrderDetails | undefined;
  /** The client has paid, or bought the artwork that this order sells. */
  paid: boolean;
  /** `messageSent` of `useKeywordTips`. */
  closeTips: () => void;
  checkNotificationPermission: () => void;
  /** What the server has listed so far. */
  rows: ChatMessage[];
  /** Puts a message that has gone out among the others, before the server lists it. */
  showPosted: (sent: Sent) => void;
  /** Asked before sending, it gives what will find the message again, if anybody can tell. */
  traceOf: (message: Written) => Promise<Sent | undefined>;
  /** Asks the server. Nothing means that it didn't answer. */
  hasArrived: (sent: Sent) => Promise<boolean | undefined>;
  /** Loads the first page again. */
  getConversationData: () => Promise<unknown>;
  /** A new lead moves on with its first answer. */
  leadAnswered: () => Promise<unknown>;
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

/** What left the message box, remembered until it is known to have arrived. */
export type Outgoing = Sent & Draft;

/** The conversation from which a message is sent. */
export interface OpenChat {
  chat: Chat;
  /** The same conversation as it is now; nothing once it has closed. */
  now: () => Chat | undefined;
}

export interface Press extends OpenChat {
  once: Once;
  sendAnyway: boolean;
  blockPhone: boolean;
}
