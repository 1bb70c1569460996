import type { Amount, ServerText } from './values';

interface CallLogEntry {
  /** Its presence makes the row a call. */
  call_id?: number | null;
  call_status?: ServerText;
  call_duration?: Amount;
  recording_url?: ServerText;
  recording_sid?: ServerText;
  transcript?: ServerText;
}

/** One row of a conversation: a message, a system line or a call. */
export interface ChatMessage extends CallLogEntry {
  id: number;
  message?: ServerText;
  /** "B" is the client, "S" the seller. */
  message_from?: ServerText;
  is_read?: number | string | null;
  event_status?: ServerText;
  created_date: string;
  /** File links joined by commas. */
  chat_img?: ServerText;
  sent_via?: ServerText;
  notification_id?: number | null;
  notification_type?: ServerText;
  notification_content?: ServerText;
  /** The offer number, "-", the offer count. */
  offer_id?: ServerText;
}
