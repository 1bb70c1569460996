import { always, date, number, text, type Of } from './fields';

const callLogEntry = {
  /** Its presence makes the row a call. */
  call_id: number,
  call_status: text,
  call_duration: number,
  recording_url: text,
  recording_sid: text,
  transcript: text,
};

/** One row of a conversation: a message, a system line or a call. */
export type ChatMessage = Of<typeof chatMessage>;
export const chatMessage = {
  ...callLogEntry,
  id: always(number),
  message: text,
  /** "B" is the client, "S" the seller. */
  message_from: text,
  is_read: number,
  event_status: text,
  created_date: always(date),
  /** File links joined by commas. */
  chat_img: text,
  sent_via: text,
  notification_id: number,
  notification_type: text,
  notification_content: text,
  /** The offer number, "-", the offer count. */
  offer_id: text,
};
